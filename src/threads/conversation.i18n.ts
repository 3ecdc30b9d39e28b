import { defineWords, type Translator } from '@kavold/ui/core'
import { conversationDe as de } from './conversation.i18n.de'
import { conversationEn as en } from './conversation.i18n.en'
import { conversationTr as tr } from './conversation.i18n.tr'

/** Everything that the conversations say: the list, the thread, the assistant's notes and the details. */
export const conversationWords = defineWords({ en, de, tr })

export type ConversationTranslator = Translator<typeof en>
