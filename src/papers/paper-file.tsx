/*
 * Shows the file of a paper beside a small drawn sheet, with buttons to view it and to record a
 * new version. Whether there is a file is decided by its checksum alone. The replace button opens
 * the paper dialog with this paper's id, so a screen with this box needs that overlay too.
 */
import { Button, useOverlay, useToast, useWords } from '@kavold/ui'
import { codeMark, renderCodes } from '../blocks/codes'
import { useFormat } from '../blocks/format'
import type { Paper } from '../data/records/papers'
import { folderWords } from './folder.i18n'
import './paper-file.css'

/** The file behind a paper. One that was entered by hand has none. */
export function PaperFileBox({ paper }: { readonly paper: Paper }) {
  const t = useWords(folderWords)
  const toast = useToast()
  const { open } = useOverlay()
  const { name, pages, kb, checksum } = paper.file
  return (
    <div className="paper-file">
      <SmallSheet paper={paper} />
      <div>
        <b>{checksum ? name : t('fileNone')}</b>
        <p className="meta">
          {checksum ? renderCodes(t('fileLine', { pages, kb, checksum: codeMark(0) }), [checksum]) : t('fileNoneLine')}
        </p>
        <div className="actions">
          {checksum && (
            <Button sm onClick={() => toast(t('viewSaid'))}>
              {t('view')}
            </Button>
          )}
          <Button sm kind="quiet" onClick={() => open('ov-papier', { replace: paper.id })}>
            {t('replace')}
          </Button>
        </div>
      </div>
    </div>
  )
}

/**
 * A decoration, hidden from screen readers. The issuer is cut at the first space or comma to fit:
 * 'The chamber' shows as 'The'.
 */
function SmallSheet({ paper: { issuer, title, issuedOn } }: { readonly paper: Paper }) {
  const format = useFormat()
  return (
    <div className="sheet paper-mini" aria-hidden="true">
      <b>{issuer.split(/[\s,]/, 1)}</b>
      <span>{format.text(title)}</span>
      <i />
      <i />
      <i />
      <i />
      <small>{format.date(issuedOn, 'numeric')}</small>
    </div>
  )
}
