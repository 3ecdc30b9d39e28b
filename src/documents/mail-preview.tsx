import { fillWithNodes, type Props, wholeCodes } from '@kavold/ui'
import type { ReactNode } from 'react'
import type { DocHandle } from './sheet/use-doc'

type MailPreviewProps = Props<{
  /** Whom it goes to and whom it is from, in the language of the interface. */
  envelope: readonly ReactNode[]
  /** Of the language in which the mail is written. */
  doc: DocHandle
  subject: string
  foot?: ReactNode
  /** It was chosen among several: the dialog opens at it, and whoever uses the keys goes on from its subject. */
  opensHere?: boolean
  /** The text, which may have places for `nodes`. */
  children: string
  nodes?: Readonly<Record<string, ReactNode>>
}>

const showFromTop = (mail: HTMLElement | null) => mail?.scrollIntoView({ block: 'start' })

/** A mail as the client will read it, inside a dialog that sends it. */
export function MailPreview({
  envelope,
  doc: { lang },
  subject,
  foot,
  opensHere = false,
  children,
  nodes,
}: MailPreviewProps) {
  return (
    <div ref={opensHere ? showFromTop : null} className="sheet" data-decision="">
      <p className="from">
        {envelope.map((line, place) => (
          <span key={place}>{line}</span>
        ))}
      </p>
      <h3 lang={lang} {...(opensHere && { tabIndex: -1, 'data-autofocus': '' })}>
        {wholeCodes(subject)}
      </h3>
      <blockquote lang={lang}>{nodes ? fillWithNodes(children, nodes) : wholeCodes(children)}</blockquote>
      {foot && (
        <p className="foot" lang={lang}>
          {foot}
        </p>
      )}
    </div>
  )
}
