/*
 * Explains the sample data and offers the states in which the current screen can be seen.
 * StateList gets close as its onChoose, so a choice also shuts the dialog, while the button below
 * it clears the demo state. The day and time in the text both come from the world's now, not from
 * the clock of the system.
 */
import { Button, buttonClass, Dialog, DialogHead, Icon, Link, Overlay, useOverlay, useWords } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { useScreen } from '../browser/place'
import { titleWords } from '../browser/titles.i18n'
import { useWorld } from '../data/react'
import { stampClock, stampDate } from '../data/values/dates'
import { setDemoState, useDemoState } from '../states/demo-state'
import { StateList } from '../states/state-list'
import { stateWords } from '../states/states.i18n'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-sample': undefined
  }
}

/** What the sample data are, and the states in which the screen can be seen. */
export function SampleOverlay() {
  const { close } = useOverlay()
  const { t, format } = useTexts(stateWords)
  const title = useWords(titleWords)
  const screen = useScreen()
  // Decides whether the way back is offered: with no demo state set there is nothing to clear.
  const shown = useDemoState()
  const workspace = useWorld((world) => world.workspace.name)
  const now = useWorld((world) => world.now)

  return (
    <Overlay id="ov-sample">
      <Dialog>
        <DialogHead title={t('sampleTitle')} sub={t('sampleSub')} autoFocusClose />
        <p>{t('sampleText', { workspace, day: format.date(stampDate(now), 'long'), time: stampClock(now) })}</p>
        <div>
          <h3>{t('sampleStates')}</h3>
          <p className="small muted">{t('sampleStatesSub', { screen: title(screen) })}</p>
        </div>
        <StateList onChoose={close} />
        <div className="actions">
          {shown && (
            <Button
              kind="primary"
              onClick={() => {
                // The demo state lives outside this dialog, so closing alone would leave it set.
                // Both steps are needed to get back to the plain screen.
                setDemoState(null)
                close()
              }}
            >
              {t('lensBack')}
            </Button>
          )}
          <Link to="/bausteine" className={buttonClass('quiet')} onClick={close}>
            <Icon name="grid" size="s" />
            {t('sampleBlocks')}
          </Link>
        </div>
      </Dialog>
    </Overlay>
  )
}
