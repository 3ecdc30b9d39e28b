/*
 * Shows what closing the account means, lets it be decided by holding a button, and afterwards
 * shows the stamp with a way back. The dialog keeps no state of its own about the decision: the
 * command changes the workspace, and `closing` then swaps the buttons for the stamp. Open matters
 * and effects are listed in both states. Giving notice leaves the dialog open, while a successful
 * taking back closes it.
 */
import {
  Button,
  Dialog,
  DialogHead,
  EffectList,
  HoldButton,
  HoldHint,
  Overlay,
  Sign,
  Signs,
  StampImprint,
  useOverlay,
} from '@kavold/ui'
import { codeMark, renderCodes } from '../../blocks/codes'
import { useTexts } from '../../blocks/format'
import { useRun, useStamp, useWorld } from '../../data/react'
import { ownerOf } from '../../data/records/people'
import type { AccountClosing } from '../../data/records/workspace'
import type { World } from '../../data/records/world'
import { endOfMonth, stampDate } from '../../data/values/dates'
import { closeNoticeRecipients } from '../../data/views/account/closing'
import { accountWords } from './account.i18n'
import { StillOpen } from './still-open'

/**
 * Adds this overlay's id to the library's own type. `undefined` says that it is opened without
 * data, as the data panel does with `open('ov-konto')`.
 */
declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-konto': undefined
  }
}

interface CloseAccountProps {
  readonly onExport: () => void
}

/** Gives notice of the account. */
export const CloseAccountOverlay = (props: CloseAccountProps) => (
  <Overlay id="ov-konto">
    <CloseAccountDialog {...props} />
  </Overlay>
)

/** Whether notice is given is read from the workspace alone: it may be taken back from outside the dialog too. */
function CloseAccountDialog({ onExport }: CloseAccountProps) {
  const { t, format } = useTexts(accountWords)
  const { close } = useOverlay()
  // `stamp` carries out the closing, and `landing` is passed on to the imprint that appears once
  // the notice is in the workspace.
  const { landing, stamp } = useStamp()
  const world = useWorld()
  const { workspace, now } = world
  const { closing } = workspace
  // Before the notice this is a forecast worked out from `now`, so it moves on with the month.
  // Afterwards the stored day counts, and the dialog keeps naming the day that was recorded.
  const lastDay = format.date(closing?.lastDay ?? endOfMonth(stampDate(now)), 'numeric')
  // The button, the spoken message and the list of effects share the same `lastDay`, so that what
  // is announced matches what was shown while the button was held.
  const giveNotice = () =>
    stamp(({ commands }) => commands.account.close(), { say: t('closedSaid', { date: lastDay }), undoable: true })
  return (
    <Dialog wide>
      <DialogHead title={t('closeTitle')} sub={t('closeSub')} />
      <Signs>
        <Sign
          sm
          s={closing ? 'sign' : 'wait'}
          word={t(closing ? 'closeSeal' : 'closeSignOpen')}
          by={t('closeSignBy', { firm: workspace.name })}
        />
        <Sign sm amount s="none" word={lastDay} by={t(closing ? 'closeLastDone' : 'closeLast')} />
      </Signs>
      <StillOpen world={world} />
      <Effects world={world} lastDay={lastDay} />
      {closing ? (
        <NoticeGiven closing={closing} world={world} landing={landing} />
      ) : (
        <div className="decide">
          <DecidedBy world={world} />
          <div className="acts">
            <HoldButton icon="pen" hint={t('closeHold')} onStamp={giveNotice}>
              {t('closeDo', { date: lastDay })}
            </HoldButton>
            <Button
              onClick={() => {
                // The export isn't awaited: the dialog closes at once, while request and download
                // go on in the page. No notice is given on this path.
                onExport()
                close()
              }}
            >
              {t('closeExportFirst')}
            </Button>
            <Button kind="quiet" onClick={close}>
              {t('closeBack')}
            </Button>
          </div>
          <HoldHint />
        </div>
      )}
    </Dialog>
  )
}

function Effects({ world, lastDay }: { readonly world: World; readonly lastDay: string }) {
  const { t, format } = useTexts(accountWords)
  // The guest comes without a name, so a translated word stands in and goes last in the list. With
  // two names and a guest, three entries are joined; without a guest, just the names.
  const { names, guest } = closeNoticeRecipients(world)
  const told = format.list(guest ? [...names, t('theGuest')] : names)
  return (
    <EffectList
      items={[
        { icon: 'lock', text: t('closeEffect1') },
        { icon: 'users', text: t('closeEffect2', { names: told }) },
        { icon: 'undo', text: t('closeEffect3', { date: lastDay }) },
      ]}
    />
  )
}

function DecidedBy({ world }: { readonly world: World }) {
  const { t, format } = useTexts(accountWords)
  // The owner may not be found. The sentence is still shown then, with name and title left
  // undefined.
  const owner = ownerOf(world)
  return <p className="small">{t('closeBy', { name: owner?.name, title: owner && format.text(owner.title) })}</p>
}

/**
 * `closing` is required here, so this part can be rendered only after the dialog has checked that
 * a notice exists.
 */
interface NoticeGivenProps {
  readonly closing: AccountClosing
  readonly world: World
  readonly landing: boolean
}

/** The stamp that the notice left, and the way back. */
function NoticeGiven({ closing, world, landing }: NoticeGivenProps) {
  const { t, format } = useTexts(accountWords)
  const run = useRun()
  const { close } = useOverlay()
  // `at` gives both the date and the time on the stamp. `code` is not put into the translated text
  // directly: `codeMark(0)` holds its place there, and `renderCodes` fills it from the list, whose
  // only entry has index 0. Each language can thus place the code where its sentence needs it.
  const { at, code } = closing
  // Both days come from the stored notice and not from today's date, so the stamp reads the same
  // whenever it is opened.
  const last = format.date(closing.lastDay, 'numeric')
  const until = format.date(closing.readUntil, 'numeric')
  const takeBack = async () => {
    // Closes only when the command went through. After a refusal the dialog stays open with the
    // stamp, since the notice still stands.
    if (await run(({ commands }) => commands.account.reopen(), { say: t('reopened'), undoable: false })) close()
  }
  return (
    <>
      <StampImprint
        seal={t('closeSeal')}
        name={t('closeStampWho', { name: ownerOf(world)?.name })}
        detail={t('closeStampDetail', {
          date: format.date(stampDate(at), 'numeric'),
          time: format.time(at),
          last,
          until,
        })}
        code={renderCodes(t('closeStampCode', { code: codeMark(0), last }), [code])}
        landing={landing}
      />
      <div className="actions">
        <Button sm onClick={takeBack}>
          {t('closeUndo')}
        </Button>
        <Button sm kind="quiet" onClick={close}>
          {t('closeClose')}
        </Button>
      </div>
    </>
  )
}
