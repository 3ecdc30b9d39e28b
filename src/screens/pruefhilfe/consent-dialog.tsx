/*
 * Shows the sheet on which the consent is given by holding a button. The hold runs giveConsent
 * through stamp; once isStamped is true, the part for deciding gives way to the imprint and a
 * close button. Date, time and code of the imprint are read from the consent in the world, not
 * made up here.
 */
import {
  Button,
  Dialog,
  DialogHead,
  EffectList,
  HoldButton,
  HoldHint,
  Overlay,
  PanelHead,
  Plate,
  Plates,
  Sign,
  StampImprint,
  useOverlay,
  useWords,
} from '@kavold/ui'
import { codeMark, renderCodes } from '../../blocks/codes'
import { useTexts } from '../../blocks/format'
import { useStamp, useWorld } from '../../data/react'
import { ownerOf } from '../../data/records/people'
import { stampDate } from '../../data/values/dates'
import { checkAidWords } from './check-aid.i18n'

/**
 * Merges this id into the overlay map of the UI package, so that open('ov-zustimmung') in
 * LevelPanel passes the type check. Its type is undefined, and it is opened with the id alone.
 */
declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-zustimmung': undefined
  }
}

/** The owner allows the assistant the language model. */
export const ConsentOverlay = () => (
  <Overlay id="ov-zustimmung">
    <ConsentDialog />
  </Overlay>
)

function ConsentDialog() {
  // The code isn't written straight into its sentence: the words get codeMark(0) in its place, and
  // renderCodes then receives the sentence along with a list whose entry 0 is the code.
  const { t, format } = useTexts(checkAidWords)
  // Serves the back button too, which leaves the sheet without running a command.
  const { close } = useOverlay()
  const { isStamped, landing, stamp } = useStamp()
  const world = useWorld()
  const { workspace } = world
  // May be missing, so name and title are then passed as undefined instead of failing.
  const owner = ownerOf(world)
  // Needs both the stamp and the stored consent. If isStamped is true while the consent isn't
  // there, the sign stays at 'wait' and no imprint is drawn, but the close button already shows. A
  // consent stored earlier doesn't count before isStamped is true.
  const given = isStamped ? workspace.assist.consent : null
  return (
    <Dialog wide>
      <DialogHead title={t('sheetTitle')} sub={t('sheetSub')} />
      <Sign
        sm
        s={given ? 'sign' : 'wait'}
        word={t(given ? 'seal' : 'signOpen')}
        by={t('signBy', { firm: workspace.name })}
      />
      <Coverage />
      {!isStamped && (
        <div className="decide">
          <p className="small">{t('stampBy', { name: owner?.name, title: owner && format.text(owner.title) })}</p>
          <div className="actions">
            <HoldButton
              icon="pen"
              hint={t('hold')}
              onStamp={() => stamp(({ commands }) => commands.assist.giveConsent())}
            >
              {t('consentGive')}
            </HoldButton>
            <Button onClick={close}>{t('back')}</Button>
          </div>
          <HoldHint />
        </div>
      )}
      {given && (
        <StampImprint
          seal={t('seal')}
          name={t('stampWho', { name: owner?.name })}
          detail={t('stampDetail', { date: format.date(stampDate(given.at), 'numeric'), time: format.time(given.at) })}
          code={renderCodes(t('stampCode', { code: codeMark(0) }), [given.code])}
          landing={landing}
        />
      )}
      {isStamped && (
        <div className="actions">
          <Button sm onClick={close}>
            {t('close')}
          </Button>
        </div>
      )}
    </Dialog>
  )
}

/** What the consent covers, and what it changes. */
function Coverage() {
  // Drawn outside the dialog's conditions, so it stays readable after the stamp. The first two
  // plates are what the consent covers; the third is marked as never covered.
  const t = useWords(checkAidWords)
  return (
    <>
      <div>
        <PanelHead title={t('covers')} sub={t('coversSub')} />
        <Plates label={t('covers')}>
          <Plate s="ok" title={t('plate1')} src={t('plate1Src')} state={t('plateHolds')} />
          <Plate s="ok" title={t('plate2')} src={t('plate2Src')} state={t('plateHolds')} />
          <Plate s="none" title={t('plate3')} src={t('plate3Src')} state={t('plateNever')} />
        </Plates>
      </div>
      <EffectList
        items={[
          { icon: 'lock', text: t('effect1') },
          { icon: 'undo', text: t('effect2') },
          { icon: 'clock', text: t('effect3') },
        ]}
      />
    </>
  )
}
