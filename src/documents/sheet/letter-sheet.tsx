/*
 * Lays out a letter as one sheet, with the address beside the meta rows and the last line of the
 * text set apart as the name.
 */
import { type Props, wholeCodes } from '@kavold/ui'
import type { ReactNode } from 'react'
import type { DocumentLook } from '../../data/records/workspace'
import type { World } from '../../data/records/world'
import './letter-sheet.css'
import { DocFoot, DocHead, DocMeta, type MetaRow, Paper } from './sheet-parts'
import type { DocHandle } from './use-doc'

type LetterSheetProps = Props<{
  world: World
  doc: DocHandle
  look: DocumentLook
  /** For the window of the envelope. */
  address: ReactNode
  /**
   * DocMeta uses the label as the key of its row, so no two rows may share one.
   */
  meta: readonly MetaRow[]
  subject: string
  /** The text. */
  children: string
}>

/** A letter on the firm's paper. */
export function LetterSheet({ world, doc, look, address, meta, subject, children }: LetterSheetProps) {
  // Where the last line starts. "Hello\nAnn" gives 5 + 1 = 6: the body keeps "Hello\n" and the
  // name is "Ann". Without a line break it is -1 + 1 = 0, so the whole text becomes the name.
  const name = children.lastIndexOf('\n') + 1
  return (
    <Paper doc={doc} look={look}>
      <DocHead world={world} doc={doc} head={look.head} />
      <div className="doc-top">
        {address}
        <DocMeta rows={meta} />
      </div>
      <h2>
        <span>{subject}</span>
      </h2>
      <p className="letter">
        {wholeCodes(children.slice(0, name))}
        <span className="letter-name">{children.slice(name)}</span>
      </p>
      <DocFoot world={world} doc={doc} />
    </Paper>
  )
}
