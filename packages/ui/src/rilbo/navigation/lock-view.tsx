import type { ReactNode } from 'react'
import { classNames } from '../class-names'
import type { IconName } from '../icons/drawings'
import { Icon } from '../icons/icon'
import { productNames } from '../icons/products'
import type { Props } from '../props'
import { WhoChip } from '../talk/who-chip'

/** A phone's lock screen, as notifications are seen on it. */
export function PhoneLockView({ time, date, children }: { time: string; date: ReactNode; children: ReactNode }) {
  return (
    <div className="lock" data-decision="">
      <p className="lock-time">
        {time}
        <small>{date}</small>
      </p>
      {children}
    </div>
  )
}

type NotificationCardProps = Props<{
  from: ReactNode
  app?: ReactNode
  time: string
  quiet?: boolean
  /** Sent by the assistant. */
  tuvi?: boolean
  icon?: IconName
  answered?: boolean
  children?: ReactNode
}>

export function NotificationCard(props: NotificationCardProps) {
  const { from, app = productNames.parvi, time, quiet, tuvi = true, icon = 'chat', answered, children } = props
  return (
    <article
      className={classNames('notif', quiet && 'quiet')}
      data-answered={answered ? '' : undefined}
      data-decision=""
    >
      <p className="notif-head">
        {tuvi ? (
          <WhoChip tuvi size="s" />
        ) : (
          <span className="who-chip s">
            <Icon name={icon} />
          </span>
        )}
        <b>{from}</b>
        <span>{app}</span>
        <time>{time}</time>
      </p>
      {children}
    </article>
  )
}

export function NotificationText({ children }: { children: ReactNode }) {
  return <p className="notif-text">{children}</p>
}
