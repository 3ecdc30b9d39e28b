/*
 * Lets the user close a month by holding a button, and shows the imprint once it is closed. The
 * hold runs the close command through useStamp, and the imprint appears when the month comes back
 * with its closing record. The button follows the month's state and the imprint follows that
 * record, so neither is derived from the other.
 */
import { Button, HoldButton, HoldHint, StampImprint } from '@kavold/ui'
import { codeMark, renderCodes } from '../../blocks/codes'
import { useTexts } from '../../blocks/format'
import { useStamp } from '../../data/react'
import type { Month } from '../../data/records/months'
import { adviserOf } from '../../data/records/people'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { monthWords } from './month.i18n'
import type { MonthProps } from './month-props'

/** The stamp that closes the month, and what it leaves. The place stays, so that the focus finds the imprint in it. */
export function MonthClose({ month, state, world }: MonthProps) {
  const { t, format } = useTexts(monthWords)
  const name = format.month(month.id)
  // While isStamped is set the button is disabled, so a second hold cannot send the command again.
  // The landing flag goes on to the imprint.
  const { isStamped, landing, stamp } = useStamp()
  // There may be no adviser, and the spoken message then uses a sentence without the name.
  const adviser = adviserOf(world)?.name
  // Runs only when the button has been held; the message is put together at that moment.
  const close = () =>
    stamp(({ commands }) => commands.month.close(month.id), {
      say: adviser ? t('closedSaid', { month: name, adviser }) : t('closedSaidNoAdviser', { month: name }),
    })
  // The note, the button and the hint all follow canClose, so a locked month tells how many items
  // are open. The way to the round depends on openItems instead.
  return (
    <div className="decide" data-decision="">
      {month.closed && <ClosedStamp closed={month.closed} month={month.id} world={world} landing={landing} />}
      {month.state === 'open' && (
        <>
          <p className="small">
            {state.canClose ? t('readyNote', { month: name }) : t('lockedNote', { n: state.openItems })}
          </p>
          <div className="acts">
            <HoldButton icon="pen" hint={t('holdHint')} disabled={!state.canClose || isStamped} onStamp={close}>
              {t('close', { month: name })}
            </HoldButton>
            {state.openItems > 0 && <Button to="/runde">{t('toRound')}</Button>}
          </div>
          {state.canClose && <HoldHint />}
        </>
      )}
    </div>
  )
}

interface ClosedStampProps {
  /**
   * The caller tests for the record first, so the imprint can count on its being there.
   */
  readonly closed: NonNullable<Month['closed']>
  readonly month: string
  readonly world: World
  readonly landing: boolean
}

/**
 * Draws the imprint from the closing record: who closed the month, when, and the checksum.
 */
function ClosedStamp({ closed, month, world, landing }: ClosedStampProps) {
  const { t, format } = useTexts(monthWords)
  // The checksum does not go straight into the sentence. The text gets mark 0, and renderCodes
  // puts the first entry of its list there, so the position in the list must match the mark.
  const { by, at, checksum } = closed
  return (
    <StampImprint
      seal={t('stampSeal')}
      name={t('stampWho', { name: world.people.get(by)?.name, firm: world.workspace.name })}
      detail={t('stampDetail', { date: format.date(stampDate(at), 'numeric'), time: format.time(at) })}
      code={renderCodes(t('stampCode', { month, checksum: codeMark(0) }), [checksum])}
      landing={landing}
    />
  )
}
