import { type ReactNode, useEffect, useRef } from 'react'
import { classNames } from '../class-names'
import { wholeCodes } from '../parts/whole-codes'
import { type Props, shows } from '../props'
import { useNudge } from './use-nudge'

/** How an imprint is inked: approved, declined or cancelled, postponed. */
export type StampState = 'sign' | 'stop' | 'later'

type StampImprintProps = Props<{
  s?: StampState
  /** The word in the seal. */
  seal: ReactNode
  /** Who stamped, for which firm. */
  name: ReactNode
  /** When, and how well it is proven. */
  detail?: ReactNode
  /** The proof code or the checksum. */
  code?: ReactNode
  landing?: boolean
  hidden?: boolean
}>

/** The visible proof that a person took a binding decision. */
export function StampImprint({ s = 'sign', seal, name, detail, code, landing = false, hidden }: StampImprintProps) {
  const stamp = useRef<HTMLDivElement>(null)
  useNudge(stamp, landing)
  useEffect(() => {
    if (landing) stamp.current?.scrollIntoView({ block: 'nearest' })
  }, [landing])
  return (
    <div
      ref={stamp}
      className={classNames('stamp', landing && 'is-landing')}
      data-s={s}
      data-outcome=""
      hidden={hidden}
    >
      <span className="seal">{seal}</span>
      <div>
        <b>{name}</b>
        {shows(detail) && <span className="small">{detail}</span>}
        {shows(code) && <span className="code">{wholeCodes(code)}</span>}
      </div>
    </div>
  )
}
