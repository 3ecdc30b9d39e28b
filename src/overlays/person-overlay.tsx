/*
 * Shows a dialog about the signed-in person, with switches for language and theme. The office
 * device in the stand names the person, the world gives the record, and three dictionaries supply
 * the words: the dialog's own, the roles from the shell and the names of the languages. The
 * document language belongs to the workspace and is only shown here, not switched.
 */
import {
  Button,
  buttonClass,
  Dialog,
  DialogHead,
  KeyValueRows,
  LanguageSwitch,
  Link,
  Overlay,
  ThemeSwitch,
  useOverlay,
  useTheme,
  useWords,
} from '@kavold/ui'
import { languageWords } from '../blocks/languages.i18n'
import { useStand, useWorld } from '../data/react'
import { stampClock } from '../data/values/dates'
import { shellWords } from '../shell/shell.i18n'
import { systemOverlayWords } from './system.i18n'
import './overlays.css'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-person': undefined
  }
}

/** Who is signed in on this device, with the language and the look of their screen. */
export function PersonOverlay() {
  const { close } = useOverlay()
  const theme = useTheme()
  const t = useWords(systemOverlayWords)
  const roles = useWords(shellWords)
  const languages = useWords(languageWords)
  // Undefined while there is no stand; the line with the sign-in time is then left out.
  const device = useStand()?.devices.office
  // Without a device the workspace owner stands in. The lookup can still find nobody, which is why
  // the name and the role below are guarded.
  const person = useWorld((world) => world.people.get(device?.person ?? world.workspace.ownerId))
  const documentLanguage = useWorld((world) => world.workspace.documentLanguage)

  return (
    <Overlay id="ov-person">
      <Dialog>
        <DialogHead
          title={t('personTitle', { name: person?.name })}
          sub={person && roles(`role_${person.role}`)}
          autoFocusClose
        />
        {device && <p className="small">{t('personSession', { time: stampClock(device.signedInAt) })}</p>}
        <KeyValueRows
          className="own"
          rows={[
            { dt: t('personLanguage'), dd: <LanguageSwitch /> },
            // An address may have fixed it.
            ...(theme.locked ? [] : [{ dt: t('personTheme'), dd: <ThemeSwitch /> }]),
            {
              dt: t('personDocLanguage'),
              dd: t('personDocLanguageLine', { lang: languages(documentLanguage) }),
            },
          ]}
        />
        <div className="actions">
          <Link to="/hinweise-einstellungen" className={buttonClass('primary')} onClick={close}>
            {t('personSettings')}
          </Link>
          <Button kind="quiet" onClick={close}>
            {t('personClose')}
          </Button>
        </div>
      </Dialog>
    </Overlay>
  )
}
