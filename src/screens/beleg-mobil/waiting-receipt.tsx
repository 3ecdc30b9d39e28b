/*
 * Shows one waiting receipt with its image, the fields that were read, the checks, and what is
 * left to decide. A picked category goes up to the parent and is written when the receipt is
 * confirmed, whereas a picked job is written at once. The links at the foot change the id in the
 * address, and the screen then shows that receipt.
 */
import { Board, BoardHead, BoardRows, Panel, Row, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import type { World } from '../../data/records/world'
import { hasLostJob, likelyJobs } from '../../data/views/receipts/jobs'
import { type DocumentedReceipt, waitingReceipts } from '../../data/views/receipts/lists'
import { CategorySelect } from '../../receipts/category-select'
import { ReadFields } from '../../receipts/read-fields'
import { ReceiptChecks } from '../../receipts/receipt-checks'
import { ReceiptSlip } from '../../receipts/receipt-slip'
import { jobName } from '../../receipts/receipt-texts'
import { receiptPhoneWords } from './receipt-phone.i18n'
import './waiting-receipt.css'

interface WaitingReceiptProps {
  readonly receipt: DocumentedReceipt
  readonly world: World
  /** The one that the person picked; empty while there is none. */
  readonly category: string
  readonly onCategory: (category: string) => void
}

/** What was read of a receipt, with everything that a person may want to settle before it is filed. */
export function WaitingReceipt({ receipt, world, category, onCategory }: WaitingReceiptProps) {
  const t = useWords(receiptPhoneWords)
  // The select depends on the missing suggestion and not on the picked category. It therefore
  // stays in place after a choice, and the person can still change it.
  const { document, categorySuggestion } = receipt
  return (
    <>
      <ReceiptSlip document={document} label={t('imageLabel')} />
      <Panel>
        <ReadFields document={document} />
        <p className="small muted">{t('bandNote')}</p>
      </Panel>
      <ReceiptChecks receipt={receipt} world={world} />
      {!categorySuggestion && (
        <CategorySelect
          id="bm-kategorie"
          world={world}
          label={t('chooseCategory')}
          none={t('chooseCategory')}
          value={category}
          onChange={onCategory}
        />
      )}
      <JobOptions receipt={receipt} world={world} />
      <MoreReceipts receipt={receipt} world={world} />
    </>
  )
}

type OfReceipt = Pick<WaitingReceiptProps, 'receipt' | 'world'>

function JobOptions({ receipt, world }: OfReceipt) {
  const { t, format } = useTexts(receiptPhoneWords)
  const run = useRun()
  // There is no local copy of the choice: the command changes the world, and the radio buttons
  // follow from there. Null unties the receipt from its job.
  const tie = (jobId: string | null) => run(({ commands }) => commands.receipts.setJob(receipt.id, jobId))
  // Both a lost job and a missing one become null, the id of the last option. An undefined value
  // would match no option, and no radio button would be checked.
  const chosen = hasLostJob(world, receipt) ? null : (receipt.jobId ?? null)
  // The likely jobs come first and the option without a job closes the list, so there is something
  // to pick even if no job is likely. Each stage needs a text under `stage_` and its name.
  const options = [
    ...likelyJobs(world, receipt).map((job) => ({
      id: job.id,
      name: jobName(world, format, job),
      stage: t(`stage_${job.stage}`),
    })),
    { id: null, name: t('noJob'), stage: undefined },
  ]
  return (
    <div className="panel" role="radiogroup" aria-labelledby="bm-gehoert">
      <h2 className="engrave" id="bm-gehoert">
        {t('belongsTo')}
      </h2>
      <div className="optrow col">
        {options.map(({ id, name, stage }) => (
          <label key={id} className="opt boxed">
            <input type="radio" name="bm-vorgang" checked={chosen === id} onChange={() => tie(id)} />
            <span>{name}</span>
            {stage && <span className="meta">{stage}</span>}
          </label>
        ))}
      </div>
    </div>
  )
}

function MoreReceipts({ receipt, world }: OfReceipt) {
  const { t, format } = useTexts(receiptPhoneWords)
  // Leaves out the receipt on screen. With three waiting the board lists two, and with one it
  // disappears.
  const others = waitingReceipts(world).filter(({ id }) => id !== receipt.id)
  if (others.length === 0) return null
  return (
    <Board mini>
      <BoardHead title={t('moreHead')} sub={t('moreSub')} no={others.length} />
      <BoardRows>
        {others.map(({ id, supplier, document }) => (
          <Row
            key={id}
            chev
            to={`/beleg-mobil?id=${id}`}
            s="wait"
            title={supplier}
            meta={t('moreMeta', { date: format.date(document.date), gross: format.money(document.grossCents) })}
          />
        ))}
      </BoardRows>
    </Board>
  )
}
