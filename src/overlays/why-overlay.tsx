/*
 * Explains a status light from the payload the overlay was opened with. Without a payload it falls
 * back to general titles, the light none and an empty table.
 */
import { Dialog, DialogHead, KeyValueRows, Overlay, StatusLight, usePayload, useWords } from '@kavold/ui'
import { systemOverlayWords } from './system.i18n'
import './overlays.css'

/**
 * Pairs a member of the payload with the word for its label; the order here is the order on
 * screen.
 */
const rows = [
  ['rule', 'whyRule'],
  ['src', 'whySource'],
  ['since', 'whySince'],
  ['next', 'whyNext'],
] as const

/** Says which rule set a light, from which source, since when and what comes next. */
export function WhyOverlay() {
  const why = usePayload('ov-why')
  const t = useWords(systemOverlayWords)
  return (
    <Overlay id="ov-why">
      <Dialog>
        <DialogHead title={why?.head ?? t('whyTitle')} sub={why?.sub ?? t('whySub')} autoFocusClose />
        <div className="why">
          <div className="why-head">
            <StatusLight s={why?.s ?? 'none'} size="l" />
            <b>{why?.title}</b>
          </div>
          <KeyValueRows
            rows={rows.flatMap(([member, word]) => {
              // Only undefined drops the row. An empty text would still show its label.
              const dd = why?.[member]
              return dd === undefined ? [] : [{ dt: t(word), dd }]
            })}
          />
        </div>
      </Dialog>
    </Overlay>
  )
}
