/*
 * Lists keyboard shortcuts in a dialog. It only describes them: no key is bound here, so a changed
 * binding needs a changed row as well.
 */
import { Dialog, DialogHead, KeyValueRows, Overlay, useWords } from '@kavold/ui'
import { Fragment } from 'react'
import { systemOverlayWords } from './system.i18n'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-keys': undefined
  }
}

/** The list of the keys that work without a mouse. */
export function KeysOverlay() {
  const t = useWords(systemOverlayWords)
  // A row may name several keys, drawn with a space between them: ['2', '3'] becomes two kbd
  // elements. Each key is also the React key within its row, so a row can't name the same one
  // twice. A row with held gets the words of keyHold after its keys.
  const rows = [
    { keys: [t('keyCtrl'), 'K'], does: t('keyCmd') },
    { keys: ['W'], does: t('keyTuvi') },
    { keys: ['1'], held: true, does: t('keyRound1') },
    { keys: ['2', '3'], does: t('keyRound23') },
    { keys: ['J', 'K'], does: t('keyMove') },
    { keys: [t('keySpace')], held: true, does: t('keySpaceDo') },
    { keys: ['Esc'], does: t('keyEsc') },
    { keys: ['?'], does: t('keyHelp') },
  ]
  return (
    <Overlay id="ov-keys">
      <Dialog>
        <DialogHead title={t('keysTitle')} sub={t('keysSub')} autoFocusClose />
        <KeyValueRows
          rows={rows.map(({ keys, held, does }) => ({
            dt: (
              <>
                {keys.map((key, place) => (
                  <Fragment key={key}>
                    {place > 0 && ' '}
                    <kbd>{key}</kbd>
                  </Fragment>
                ))}
                {held && ` ${t('keyHold')}`}
              </>
            ),
            dd: does,
          }))}
        />
      </Dialog>
    </Overlay>
  )
}
