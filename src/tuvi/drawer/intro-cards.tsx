/*
 * Introduces the assistant on three cards until the person confirms. The confirmation is kept
 * under a fixed key and read back by `useMet`; the cards themselves only report the press through
 * `onDone`, so the caller has to connect the two.
 */
import { Button, recall, remember, useWords, WhoChip } from '@kavold/ui'
import { useState } from 'react'
import { askWords } from '../ask.i18n'
import { isTypedOn } from '../ask-input'
import './intro-cards.css'

/**
 * Changing this key would show the introduction again to everyone who has already confirmed it.
 */
const key = 'rilbo-tuvi-met'

/** Whether this browser's user has met the assistant. */
export function useMet(): readonly [boolean, () => void] {
  // Passed as a function, so the stored mark is read on the first render only.
  const [met, setMet] = useState(() => recall(key) === '1')
  // The stored mark serves later visits, and the state hides the cards now.
  const confirm = () => {
    remember(key, '1')
    setMet(true)
  }
  return [met, confirm]
}

/** The assistant introduces itself, once. */
export function IntroCards({ onDone }: { readonly onDone: () => void }) {
  const t = useWords(askWords)
  const cards = [
    { title: t('meet1Title'), text: t('meet1Text') },
    { title: t('meet2Title'), text: t('meet2Text') },
    { title: t('meet3Title'), text: t('meet3Text') },
  ]
  return (
    <section className="hello tuvi-slip" aria-labelledby="h-tuvi-meet">
      <WhoChip tuvi size="l" face="meldet" />
      <h2 id="h-tuvi-meet">{t('meetTitle')}</h2>
      <p className="small muted">{t('meetSub')}</p>
      <ul className="hello-cards">
        {cards.map(({ title, text }) => (
          <li key={title}>
            <b>{title}</b>
            <p>{text}</p>
          </li>
        ))}
      </ul>
      <Button sm kind="primary" data-autofocus={isTypedOn() ? '' : undefined} onClick={onDone}>
        {t('meetGot')}
      </Button>
    </section>
  )
}
