/*
 * Puts the office's and the phone's version of an offer next to each other, with author, time,
 * lines and net sum. twoVersions derives both from the same offer, and VersionPanel formats either
 * one from its props. The id of the differing line travels along, so that it is marked on both
 * sides. Without an offer the two panels still appear, but with no lines and no reasons.
 */
import { KeyValueRows, Panel } from '@kavold/ui'
import { FactList } from '../../blocks/fact-list'
import { useTexts } from '../../blocks/format'
import { addresseeName } from '../../data/records/customers'
import { lineTotals } from '../../data/records/figures'
import type { Offer } from '../../data/records/offers'
import { ownerOf } from '../../data/records/people'
import type { World } from '../../data/records/world'
import { addDays, stampDate } from '../../data/values/dates'
import { qtyWithUnit } from '../../documents/units'
import { conflictTimes } from '../../states/notices'
import { conflictWords } from './konflikt.i18n'
import { type ExampleVersion, twoVersions } from './two-versions'

interface ComparisonProps {
  readonly world: World
  readonly offer: Offer | undefined
}

/** Both versions side by side, each with its author and its reason. */
export function Comparison({ world, offer }: ComparisonProps) {
  const { t, format } = useTexts(conflictWords)
  // Both versions are dated today, with clock times from conflictTimes. The office's reason is
  // dated four days earlier: if today is 2026-10-05, it names 2026-10-01.
  const today = stampDate(world.now)
  const date = format.date(today)
  const owner = ownerOf(world)
  // The first person in the map with the office role counts as the author. If nobody has it, the
  // owner stands in and both panels name the same person.
  const clerk = [...world.people.values()].find((person) => person.role === 'office') ?? owner
  const { office, phone, changedId } = twoVersions(offer)
  return (
    <div className="cols" role="group" aria-label={t('comparison')}>
      <VersionPanel
        title={t('office')}
        by={t('officeBy', { name: clerk?.name, date, time: conflictTimes.office })}
        version={office}
        changedId={changedId}
        reason={offer && t('officeReason', { date: format.date(addDays(today, -4)) })}
      />
      <VersionPanel
        title={t('phone')}
        by={t('phoneBy', { name: owner?.name, date, time: conflictTimes.phone })}
        version={phone}
        changedId={changedId}
        changedText={(text) => t('withSensor', { text })}
        reason={offer && t('phoneReason', { contact: addresseeName(world.customers, offer) })}
      />
    </div>
  )
}

interface VersionPanelProps {
  readonly title: string
  readonly by: string
  readonly version: ExampleVersion
  readonly reason: string | undefined
  /** The line in which the versions differ. */
  readonly changedId: string | undefined
  /** How its text reads in this version. */
  readonly changedText?: (text: string) => string
}

function VersionPanel({ title, by, version, reason, changedId, changedText }: VersionPanelProps) {
  const { t, format } = useTexts(conflictWords)
  // The value of a line comes from lineTotals, as do the figures summed up in the version's
  // netCents, so the rows add up to the net row. A raised unit price therefore shows in the price,
  // in the value and in the sum.
  const facts = version.lines.map((line) => {
    // The mark appears in both panels, but only the phone's passes changedText, so the office's
    // title keeps the plain text of the line.
    const isMarked = line.id === changedId
    const text = format.text(line.text)
    return {
      id: line.id,
      title: isMarked && changedText ? changedText(text) : text,
      meta: t('lineMeta', {
        qty: qtyWithUnit(line.qtyMilli, line.unit, format.lang),
        price: format.money(line.unitPriceCents),
      }),
      isMarked,
      value: format.money(lineTotals(line).netCents),
    }
  })
  return (
    <Panel well title={title} sub={by}>
      <FactList facts={facts} />
      {reason && <p className="small muted">{reason}</p>}
      <KeyValueRows rows={[{ dt: t('net'), dd: format.money(version.netCents), num: true }]} />
    </Panel>
  )
}
