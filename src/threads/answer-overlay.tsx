/*
 * Shows a reply before it goes out and sends it when the person says so. AnswerOverlay turns the
 * payload into a Reply by way of replyFor; the dialog draws its text, envelope and costs from that
 * one object, and AnswerActions sends its `text` to its `target`. How the customer can be reached,
 * `way`, decides the subtitle, the send button and the message afterwards. The opener's callbacks
 * are read from the payload again at the bottom.
 */
import {
  ActionsAtHand,
  Button,
  Dialog,
  DialogHead,
  KeyValueRows,
  Overlay,
  productHosts,
  ReminderDraft,
  useOverlay,
  usePayload,
  useWords,
  wholeCodes,
} from '@kavold/ui'
import { fillFigures } from '../blocks/figures'
import { useTexts } from '../blocks/format'
import { useRun, useWorld } from '../data/react'
import type { World } from '../data/records/world'
import { replyCustomerId, standsOnPage } from '../data/views/threads/reply-recipient'
import { MailTo } from '../documents/mail-to'
import { mailToWords } from '../documents/mail-to.i18n'
import { SendButton } from '../documents/send-button'
import { type DocHandle, useDoc } from '../documents/sheet/use-doc'
import { messageWords } from '../tuvi/messages.i18n'
import type { AnswerRequest } from './answer-request'
import './answer-overlay.css'
import type { ReplyDraft } from './drafts'
import { type Reply, replyFor } from './reply'

/**
 * Ties the overlay's id to its payload, so that opening it and usePayload agree on the type.
 */
declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-antwort': AnswerRequest
  }
}

/** The last look at a reply. It shows what will be sent, and only a person sends it. */
export function AnswerOverlay() {
  const asked = usePayload('ov-antwort')
  const world = useWorld()
  const doc = useDoc(world)
  // Without a payload, or when no reply can be made from it, the overlay stays empty.
  const reply = asked && replyFor(world, doc, asked)
  return <Overlay id="ov-antwort">{reply && <AnswerDialog world={world} doc={doc} reply={reply} />}</Overlay>
}

interface ReplyProps {
  readonly world: World
  readonly doc: DocHandle
  readonly reply: Reply
}

function AnswerDialog({ world, doc, reply }: ReplyProps) {
  const { t, format } = useTexts(messageWords)
  const mailT = useWords(mailToWords)
  // `draft` is set for a ready-made reply. Without it the dialog shows `text` as something the
  // person typed.
  const { draft, to, way } = reply
  // Functions rather than texts, so that only the one for the present `way` is translated. The
  // last two come from another set of words, hence `mailT`.
  const sub = {
    both: () => t('answerSub'),
    mail: () => t('answerSubMail'),
    page: () => mailT('passOnPage', { name: to.name }),
    none: () => mailT('unreachable', { name: to.name }),
  }
  return (
    <Dialog wide>
      <DialogHead title={t('answerTitle', { name: to.name })} sub={sub[way]()} />
      {draft ? (
        <DraftText doc={doc} draft={draft} />
      ) : (
        <ReminderDraft label={t('chipTyped')} template={t('typedLine')}>
          <p lang={doc.lang}>{reply.text}</p>
        </ReminderDraft>
      )}
      <Envelope world={world} doc={doc} reply={reply} />
      <KeyValueRows
        rows={[
          { dt: t('kvLevel'), dd: t('kvLevelValue') },
          { dt: t('kvOut'), dd: t('kvOutValue') },
          { dt: t('kvCost'), dd: format.money(0), num: true },
        ]}
      />
      <AnswerActions reply={reply} />
    </Dialog>
  )
}

/**
 * Names the template by the kind of draft. A kind without an entry here fails to compile where
 * DraftText looks it up.
 */
const templates = { followUp: 'tplFollowUp', invoiceAnswer: 'tplInvoiceAnswer', adviser: 'tplAdviser' } as const

function DraftText({ doc, draft }: Pick<ReplyProps, 'doc'> & { readonly draft: ReplyDraft }) {
  const t = useWords(messageWords)
  const { template, values, figs } = draft
  // Picks out the values that `figs` names: with `figs` of `['a']` and values for `a` and `b`,
  // only `a` becomes a figure. fillFigures gets both sets, because the template may hold the other
  // values too.
  const figures = Object.fromEntries(figs.map((name) => [name, values[name]]))
  return (
    <ReminderDraft
      label={t('chipDraft')}
      template={t('templateLine', { name: t(templates[draft.kind]) })}
      foot={t('draftFoot')}
    >
      <p lang={doc.lang}>{fillFigures(template, figures, values)}</p>
    </ReminderDraft>
  )
}

function Envelope({ world, doc, reply: { to, subject, foot, target } }: ReplyProps) {
  const t = useWords(messageWords)
  // Decides whether the foot with the page's address is shown. A month always counts; other
  // targets count only if they stand on the customer's page. An empty `foot` leaves the line out
  // in either case.
  const isToldWhere = target.kind === 'month' || standsOnPage(world, target)
  const { name, firm } = world.workspace
  return (
    <div className="sheet">
      <p className="from">
        <span>
          <MailTo recipient={to} customerId={replyCustomerId(world, target)} />
        </span>
        <span>{t('mailFrom', { name, address: firm.email })}</span>
      </p>
      <h2 lang={doc.lang}>{wholeCodes(subject)}</h2>
      {foot && isToldWhere && (
        <p className="foot" lang={doc.lang}>
          {wholeCodes(foot)} <span className="mono">{productHosts.parvi}/…</span>
        </p>
      )}
    </div>
  )
}

/**
 * `none` needs an entry to keep the lookup complete, though the send button is disabled for it.
 */
const sentSaid = { both: 'sentSaid', mail: 'sentSaidMail', page: 'handedOverSaid', none: 'sentSaid' } as const

function AnswerActions({ reply: { target, text, to, way } }: Pick<ReplyProps, 'reply'>) {
  const t = useWords(messageWords)
  const run = useRun()
  // The callbacks belong to whoever opened the overlay and aren't part of the reply, so they are
  // taken from the payload.
  const asked = usePayload('ov-antwort')
  const { close } = useOverlay()
  const onEdit = asked?.onEdit
  const send = async () => {
    const sent = await run(({ commands }) => commands.threads.send(target, text), {
      say: t(sentSaid[way], { name: to.name }),
      // Holds on to the `asked` of this sending, so the opener can still be told after the overlay
      // has closed.
      takenBack: () => asked?.onTakenBack?.(),
    })
    // If the command fails, the overlay stays open and the opener hears nothing. Otherwise
    // `onSent` is called first and the overlay closes after it.
    if (!sent) return
    asked?.onSent?.()
    close()
  }
  // Gives the text back to the opener before closing. Its button is drawn only if the opener
  // passed `onEdit`.
  const edit = () => {
    onEdit?.(text)
    close()
  }
  return (
    <ActionsAtHand>
      <SendButton label={t('sendNow')} byHand={way === 'page'} disabled={way === 'none'} onClick={send} />
      {onEdit && <Button onClick={edit}>{t('editFirst')}</Button>}
      <Button kind="quiet" onClick={close}>
        {t('back')}
      </Button>
    </ActionsAtHand>
  )
}
