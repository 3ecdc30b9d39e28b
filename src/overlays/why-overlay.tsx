import { Dialog, DialogHead, KeyValueRows, lights, Overlay, StatusLight, useOpenOverlay, useWords } from '@kavold/ui'
import { systemOverlayWords } from './system.i18n'
import './overlays.css'

const rows = [
  ['rule', 'whyRule'],
  ['src', 'whySource'],
  ['since', 'whySince'],
  ['next', 'whyNext'],
] as const

/** Says which rule set a light, from which source, since when and what comes next. */
export function WhyOverlay() {
  const { payload } = useOpenOverlay()
  const t = useWords(systemOverlayWords)
  const told = (member: (typeof rows)[number][0] | 'head' | 'sub' | 'title') => {
    const text = payload?.[member]
    return typeof text === 'string' ? text : undefined
  }
  return (
    <Overlay id="ov-why">
      <Dialog>
        <DialogHead title={told('head') ?? t('whyTitle')} sub={told('sub') ?? t('whySub')} autoFocusClose />
        <div className="why">
          <div className="why-head">
            <StatusLight s={lights.find((light) => light === payload?.s) ?? 'none'} size="l" />
            <b>{told('title')}</b>
          </div>
          <KeyValueRows
            rows={rows.flatMap(([member, word]) => {
              const dd = told(member)
              return dd === undefined ? [] : [{ dt: t(word), dd }]
            })}
          />
        </div>
      </Dialog>
    </Overlay>
  )
}
