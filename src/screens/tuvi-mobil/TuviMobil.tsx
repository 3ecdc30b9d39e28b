/*
 * Shows the assistant on a phone in two stages, the lock screen and then the conversation, with
 * one flag deciding between them. The question field is there in both. A question asked while
 * locked is answered and kept at once, but the lock screen learns only that an answer exists; the
 * card itself appears after unlocking.
 */
import { Button, useWords } from '@kavold/ui'
import { useState } from 'react'
import { useGo } from '../../browser/links'
import { useRepository, useWorld } from '../../data/react'
import type { AskedQuestion } from '../../data/views/tuvi/answer-kinds'
import { resolveQuestion } from '../../data/views/tuvi/answers'
import { FieldShell } from '../../shell/field-shell'
import { TuviAnswerCard } from '../../tuvi/answer-card'
import { AskInput } from '../../tuvi/ask-input'
import { MessageDays } from '../../tuvi/messages/message-days'
import type { OnAsk } from '../../tuvi/use-ask-field'
import { useInView } from '../../tuvi/use-in-view'
import { TuviLockScreen } from './lock-screen'
import { tuviPhoneWords } from './tuvi-phone.i18n'

/** The assistant in the field: first what it shows on a locked phone, then the conversation. */
export default function TuviMobil() {
  const t = useWords(tuviPhoneWords)
  const go = useGo()
  const { store } = useRepository()
  const world = useWorld()
  // Each fresh opening of the screen starts locked, and nothing here locks it again.
  const [unlocked, setUnlocked] = useState(false)
  const [asked, setAsked] = useState<AskedQuestion>()
  const answer = useInView(asked)

  // Both the main button and the lock screen call this. Without the move, the focus would be lost
  // when the pressed button is removed.
  const unlock = () => {
    setUnlocked(true)
    // Its button goes with the lock.
    document.getElementById('main')?.focus()
  }
  // The store is read at the moment of asking, and the result is kept as it was then. A new
  // question replaces the one before, since only one is held.
  const ask: OnAsk = (text, references) => setAsked(resolveQuestion(store.get(), text, references))
  return (
    <FieldShell
      appbar={{
        title: t('title'),
        sub: t(unlocked ? 'subTalk' : 'subLock'),
        back: { to: '/heute-mobil', label: t('back') },
      }}
      primary={
        <>
          {!unlocked && (
            <Button kind="primary" block icon="lock" onClick={unlock}>
              {t('unlock')}
            </Button>
          )}
          <AskInput id="tuvi-mobil-ask" onAsk={ask} hint={false} />
        </>
      }
    >
      {!unlocked && <TuviLockScreen world={world} hasAnswer={asked !== undefined} onUnlock={unlock} />}
      {unlocked && (
        <div className="stack">
          {asked && (
            <div ref={answer}>
              <TuviAnswerCard asked={asked} onGo={go} onAsk={(question) => ask(question, [])} />
            </div>
          )}
          {world.messages.size === 0 ? (
            <p className="small muted">{t('empty')}</p>
          ) : (
            <MessageDays label={t('threadLabel')} />
          )}
        </div>
      )}
    </FieldShell>
  )
}
