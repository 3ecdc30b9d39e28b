/*
 * Shows a fixed table of the assistant's checks and a legend of the grades. The rows come from
 * aidChecks: the id leads to the words, the grade and runs to the chip and the state. The legend
 * draws its samples with the same GradeChip, so they look like those in the rows. No check is run
 * and no setting read here.
 */
import { Chip, Ledger, LedgerCell, LedgerRow, Panel, useWords } from '@kavold/ui'
import { checkAidWords } from './check-aid.i18n'

/** What becomes of a check's result: it is only counted, proposed, or filled in. */
type Grade = 'shadow' | 'suggest' | 'prefill'

interface AidCheck {
  /**
   * Each id is the end of four word keys: 'double' needs check_double, checkSmall_double,
   * checkHow_double and checkShows_double. A new id therefore needs all four in checkAidWords.
   */
  readonly id: 'receipt' | 'payment' | 'lines' | 'answer' | 'category' | 'promise' | 'double'
  readonly grade: Grade
  /** A check that needs a model doesn't run yet. */
  readonly runs: 'rules' | 'model'
}

/**
 * The rows appear in this order.
 */
const aidChecks: readonly AidCheck[] = [
  { id: 'receipt', grade: 'suggest', runs: 'model' },
  { id: 'payment', grade: 'suggest', runs: 'rules' },
  { id: 'lines', grade: 'suggest', runs: 'model' },
  { id: 'answer', grade: 'suggest', runs: 'model' },
  { id: 'category', grade: 'suggest', runs: 'rules' },
  { id: 'promise', grade: 'shadow', runs: 'model' },
  { id: 'double', grade: 'prefill', runs: 'rules' },
]

/** Every check with its grade, and how far it runs today. */
export function ChecksPanel({ categories }: { readonly categories: number }) {
  // Every row's small text is given the number of categories as n, which spares a special case for
  // the row that names it.
  const t = useWords(checkAidWords)
  return (
    <Panel title={t('checksTitle')} sub={t('checksSub')}>
      <Ledger
        className="checks"
        folds={false}
        label={t('checksAria')}
        columns={[t('colCheck'), t('colHow'), t('colGrade'), t('colState'), t('colShows')]}
      >
        {aidChecks.map(({ id, grade, runs }) => (
          <LedgerRow key={id} name={t(`check_${id}`)} about={t(`checkSmall_${id}`, { n: categories })}>
            <LedgerCell as="fact">{t(`checkHow_${id}`)}</LedgerCell>
            <LedgerCell as="side">
              <GradeChip grade={grade} runs={runs} />
            </LedgerCell>
            <LedgerCell as="state">{t(runs === 'rules' ? 'stateRules' : 'stateModel')}</LedgerCell>
            <LedgerCell as="fact">{t(`checkShows_${id}`)}</LedgerCell>
          </LedgerRow>
        ))}
      </Ledger>
      <ul className="legend" aria-label={t('legendLabel')}>
        {(['shadow', 'suggest', 'prefill'] as const).map((grade) => (
          <li key={grade}>
            <GradeChip grade={grade} runs={grade === 'shadow' ? 'model' : 'rules'} />
            <span>{t(`legend_${grade}`)}</span>
          </li>
        ))}
      </ul>
    </Panel>
  )
}

/**
 * The legend has no check to take runs from, so it passes 'model' for shadow and 'rules' for the
 * other two grades.
 */
function GradeChip({ grade, runs }: Pick<AidCheck, 'grade' | 'runs'>) {
  const t = useWords(checkAidWords)
  // The look follows runs alone and the word follows the grade: 'receipt' and 'payment' both say
  // suggest, but the first gets the question mark and the second the check mark.
  const look = runs === 'rules' ? ({ s: 'ok', icon: 'check' } as const) : ({ s: 'unk', icon: 'question' } as const)
  return <Chip {...look}>{t(`grade_${grade}`)}</Chip>
}
