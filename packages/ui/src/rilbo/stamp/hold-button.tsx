import { type KeyboardEvent, type ReactNode, useEffect, useRef } from 'react'
import { classNames } from '../class-names'
import { useKitWords } from '../i18n/use-words'
import type { IconName } from '../icons/drawings'
import { Icon } from '../icons/icon'
import type { Props } from '../props'
import { type HoldOptions, isPressKey, useHoldButton } from './use-hold-button'

type HoldButtonProps = HoldOptions &
  Props<{ icon?: IconName; sm?: boolean; block?: boolean; className?: string; children: ReactNode }>

/** The stamp button. Every decision that binds is taken with it, and only a completed hold stamps. */
export function HoldButton({ icon, sm, block, className, children, ...options }: HoldButtonProps) {
  const { plate, holding, hint, button, cancel, confirm } = useHoldButton(options)
  if (plate) return <AskPlate byKey={plate === 'by-key'} onYes={confirm} onNo={cancel} />
  return (
    <button
      type="button"
      className={classNames('btn sign', sm && 'sm', block && 'block', holding && 'is-holding', className)}
      data-hold={hint}
      disabled={options.disabled}
      {...button}
    >
      {icon && <Icon name={icon} size="s" />}
      {children}
    </button>
  )
}

type AskPlateProps = { byKey: boolean; onYes: (from: Element) => void; onNo: () => void }

/** Asks before a stamp by key. The key that opened the plate has to be released before it can confirm. */
function AskPlate({ byKey, onYes, onNo }: AskPlateProps) {
  const t = useKitWords()
  const yes = useRef<HTMLButtonElement>(null)
  const keyIsDown = useRef(byKey)
  useEffect(() => yes.current?.focus(), [])

  const onKeyDown = (event: KeyboardEvent) => {
    if (isPressKey(event) && (event.repeat || keyIsDown.current)) event.preventDefault()
    if (event.key !== 'Escape') return
    event.stopPropagation() // the dialog around the plate stays open
    onNo()
  }
  const onKeyUp = (event: KeyboardEvent) => {
    if (keyIsDown.current && isPressKey(event)) event.preventDefault()
    keyIsDown.current = false
  }
  const onPointerDown = () => {
    keyIsDown.current = false
  }

  return (
    <div
      className="ask-plate"
      role="group"
      aria-label={t('askStamp')}
      onKeyDown={onKeyDown}
      onKeyUp={onKeyUp}
      onPointerDown={onPointerDown}
    >
      <p className="ask-q">{t('askStamp')}</p>
      <button ref={yes} type="button" className="btn sm sign" onClick={(event) => onYes(event.currentTarget)}>
        {t('askYes')}
      </button>
      <button type="button" className="btn sm" onClick={onNo}>
        {t('askNo')}
      </button>
    </div>
  )
}

/** How to stamp, under a stamp button. */
export function HoldHint({ children }: { children?: ReactNode }) {
  const t = useKitWords()
  return <p className="hold-hint">{children ?? t('holdHintLong')}</p>
}
