/*
 * Draws two parts of choosing a template: a group of buttons that shows which one is pressed, and
 * a list of labelled words. Neither holds state, so a press only hands the pack's id to the
 * caller, who passes it back as the value.
 */
import type { ReactNode } from 'react'
import { useKitWords } from '../i18n/use-words'
import type { IconName } from '../icons/drawings'
import { Icon } from '../icons/icon'

interface PacksProps {
  packs: readonly { id: string; icon: IconName; title: ReactNode; meta: ReactNode }[]
  /**
   * The id of the pressed pack; one that matches no pack leaves them all unpressed.
   */
  value: string
  onChange: (id: string) => void
}

/** The templates that a workspace can start from. */
export function Packs({ packs, value, onChange }: PacksProps) {
  const t = useKitWords()
  return (
    <div className="packs" role="group" aria-label={t('packs')}>
      {packs.map(({ id, icon, title, meta }) => (
        <button key={id} type="button" className="pack" aria-pressed={id === value} onClick={() => onChange(id)}>
          <Icon name={icon} />
          <b>{title}</b>
          <span className="meta">{meta}</span>
        </button>
      ))}
    </div>
  )
}

/** The vocabulary that a template brings. */
export function WordPairs({ words }: { words: readonly { label: string; word: ReactNode }[] }) {
  // Labels are the keys here, so two pairs can't share one.
  return (
    <div className="words">
      {words.map(({ label, word }) => (
        <div key={label} className="word">
          <span className="lab">{label}</span>
          <b>{word}</b>
        </div>
      ))}
    </div>
  )
}
