/*
 * Prints the visits of an invoice as a table with one row each and a sum of hours at the foot.
 * Customer and recorder are taken from the first entry and stand for the whole sheet, so the
 * caller should pass entries of one customer. Hours come from the shared job helpers, not from
 * arithmetic in the table.
 */
import { customerName } from '../../data/records/customers'
import { entryHoursMilli, type TimeEntry, totalHoursMilli } from '../../data/records/jobs'
import type { World } from '../../data/records/world'
import { DocTable } from '../../documents/sheet/doc-table'
import { Paper } from '../../documents/sheet/sheet-parts'
import { useDoc } from '../../documents/sheet/use-doc'

interface TimesheetSheetProps {
  /**
   * Shown in the given order, without sorting here; the ids serve as row keys and must be unique.
   */
  readonly entries: readonly TimeEntry[]
  readonly world: World
  /** Names the table, in the language of the interface. */
  readonly label: string
}

/** The second page of an invoice by effort: the visits that it bills. */
export function TimesheetSheet({ entries, world, label }: TimesheetSheetProps) {
  const doc = useDoc(world)
  const { t, format } = doc
  // With no entries this is undefined, and so are both names, but the sheet is still rendered with
  // an empty body.
  const [first] = entries
  const customer = first && customerName(world, first.customerId)
  // Only this person is named beside the sum, even if later entries were recorded by someone else.
  const recorder = first && world.people.get(first.by)?.name
  return (
    <Paper doc={doc}>
      <h2>{t('timesheet')}</h2>
      <p className="doc-sub">{t('tsFor', { customer })}</p>
      <DocTable label={label} heads={[t('day'), t('activity'), t('from'), t('to'), t('hours')]} className="doc-hours">
        <tbody>
          {entries.map((entry) => (
            <tr key={entry.id}>
              <td>{format.date(entry.date)}</td>
              <td>
                <b>{format.text(entry.text)}</b>
                <small>{format.text(entry.note)}</small>
                <span className="q">{t('tsRange', { from: entry.from, to: entry.to })}</span>
              </td>
              <td className="num w">{entry.from}</td>
              <td className="num w">{entry.to}</td>
              <td className="num">{format.hours(entryHoursMilli(entry))}</td>
            </tr>
          ))}
        </tbody>
        <tfoot>
          <tr>
            <td />
            <td>{t('tsSum', { name: recorder })}</td>
            <td className="w" />
            <td className="w" />
            <td className="num">{format.hours(totalHoursMilli(entries))}</td>
          </tr>
        </tfoot>
      </DocTable>
      <p className="small">{t('tsNote')}</p>
    </Paper>
  )
}
