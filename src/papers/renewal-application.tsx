/*
 * Shows the application for a paper's renewal, as a draft or as sent, with its letter and a few
 * facts. The stage of the renewal picks the wording throughout. From a draft the preview overlay
 * can be opened, and the sending happens there, not here. The way back selects the plain paper id
 * again.
 */
import { Button, KeyValueRows, ReminderDraft, useOverlay } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { stampDate } from '../data/values/dates'
import { useDoc } from '../documents/sheet/use-doc'
import { folderWords } from './folder.i18n'
import type { PaperPaneProps } from './paper-pane-props'
import { appliedText } from './renewal-block'
import { letterFields, renderLetter } from './renewal-letter'

/** The letter that asks for a paper's next version. A screen that shows it also has the `RenewalOverlay`. */
export function RenewalApplicationPane({ paper, world, onSelect }: PaperPaneProps) {
  const { t, format } = useTexts(folderWords)
  // The letter uses the language and formats of the document, which may differ from those of the
  // screen, hence the `lang` on its paragraph.
  const doc = useDoc(world)
  const { open } = useOverlay()
  const { id, title, renewal } = paper
  // Stands below the hooks, because React needs them to run in the same order on each render. A
  // paper without a renewal shows nothing.
  if (!renewal) return null
  const { to, stage } = renewal
  const isSent = stage === 'applied'
  const fields = letterFields(world, paper, doc)
  return (
    <>
      <h2>{t(isSent ? 'appTitleSent' : 'appTitle', { title: format.text(title) })}</h2>
      <p className="sub">{isSent ? appliedText(paper, stampDate(world.now), t, format) : t('appSub', { to })}</p>
      <ReminderDraft
        label={t(isSent ? 'appSent' : 'appDraft')}
        template={t('appTemplate')}
        sent={isSent}
        foot={t('appFoot')}
      >
        <p lang={doc.lang}>{renderLetter(doc.format.text(renewal.letter), fields)}</p>
      </ReminderDraft>
      <KeyValueRows
        rows={[
          { dt: t('kvStage'), dd: t('kvStageValue') },
          { dt: t('kvDataOut'), dd: isSent ? t('kvDataOutSent', { to }) : t('kvDataOutValue') },
          { dt: t('kvCost'), dd: format.money(0), num: true },
        ]}
      />
      <div className="actions">
        {!isSent && (
          <Button sm onClick={() => open('ov-antrag', { paperId: id })}>
            {t('appPreview')}
          </Button>
        )}
        <Button sm kind="quiet" onClick={() => onSelect(id)}>
          {t('appBack')}
        </Button>
      </div>
    </>
  )
}
