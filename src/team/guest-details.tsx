/*
 * Shows the access of one guest and lets it be withdrawn or given back. The missing revoked stamp
 * is what counts as access, and it decides the plates, the talk button, the label of the switch
 * and the message after it. The facts about months read and handed over stay visible either way,
 * since they come from the world and not from the access.
 */
import { Button, EffectList, type KeyValueRow, KeyValueRows, Plate, Plates } from '@kavold/ui'
import { type Format, useTexts } from '../blocks/format'
import { useRun } from '../data/react'
import type { GuestData, Person } from '../data/records/people'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { handedOverMonths } from '../data/views/months/close'
import { openMonthFacts } from './hand-over-items'
import { teamWords } from './team.i18n'
import type { TeamTranslator } from './team-texts'

interface GuestDetailsProps {
  readonly guest: Person & { readonly guest: GuestData }
  readonly world: World
}

/** What the tax adviser sees of the firm, until their access is withdrawn. */
export function GuestDetails({ guest: { id, name, guest }, world }: GuestDetailsProps) {
  const { t, format } = useTexts(teamWords)
  const run = useRun()
  const hasAccess = guest.revoked === undefined
  // The flag sent is true for withdrawing, not for granting: a guest with access sends true and
  // the message says revoked, a guest without sends false and it says restored.
  const changeAccess = () =>
    run(({ commands }) => commands.team.setGuestAccess(id, hasAccess), {
      say: hasAccess ? t('revoked', { name }) : t('restored'),
    })
  return (
    <>
      {hasAccess && <SeenByGuest world={world} />}
      <KeyValueRows rows={guestFacts(guest, world, t, format)} />
      <div className="actions">
        {hasAccess && (
          <Button sm to="/gespraeche?id=th-monat">
            {t('talkMonth')}
          </Button>
        )}
        <Button sm kind="quiet" onClick={changeAccess}>
          {t(hasAccess ? 'revoke' : 'revokeBack')}
        </Button>
      </div>
    </>
  )
}

function SeenByGuest({ world }: Pick<GuestDetailsProps, 'world'>) {
  const { t, format } = useTexts(teamWords)
  // The same count that the hand-over dialog uses for the month's close, so both name the same
  // number of open items.
  const { n: open } = openMonthFacts(world, format)
  return (
    <>
      <Plates label={t('guestPlates')}>
        <Plate s="ok" title={t('guestPackageTitle')} src={t('guestPackageSrc')} state={t('guestPackageState')} />
        <Plate s="ok" title={t('guestTalkTitle')} src={t('guestTalkSrc')} state={t('guestTalkState')} />
        <Plate s="unk" title={t('guestOpenTitle')} src={t('guestOpenSrc', { open })} state={t('guestOpenState')} />
      </Plates>
      <EffectList items={[{ icon: 'lock', text: t('guestNever') }]} />
    </>
  )
}

function guestFacts(
  { since, revoked }: GuestData,
  world: World,
  t: TeamTranslator,
  format: Format,
): readonly KeyValueRow[] {
  const months = handedOverMonths(world)
  // Takes the first entry as the latest month, so it relies on handedOverMonths putting the newest
  // first. With no month handed over, last is undefined and the rows below fall back to their
  // “none” texts.
  const [last] = months
  const month = last && format.monthName(last.id)
  // Only the latest month's openings count, and of these the last in the list. With three months
  // handed over and the newest not opened yet, the row says nothing was read, even if an earlier
  // month was.
  const readAt = last?.handedOver.opened.at(-1)
  return [
    {
      dt: t('kvAccess'),
      dd: revoked
        ? t('guestAccessRevoked', { date: format.date(stampDate(revoked), 'numeric') })
        : t('guestAccessText', { date: format.date(since, 'numeric') }),
    },
    {
      dt: t('kvRead'),
      dd: readAt
        ? t('guestRead', { month, date: format.date(stampDate(readAt)), time: format.time(readAt) })
        : t('guestReadNone'),
    },
    {
      dt: t('kvHanded'),
      dd: last
        ? t(months.length === 1 ? 'guestHanded' : 'guestHandedMany', { n: months.length, month })
        : t('guestHandedNone'),
    },
  ]
}
