/*
 * Lays out the results page: a head, then the account beside the outcome of the offers, the margin
 * table, and the ages of debts beside the top customers. The page reads the world once and passes
 * it down, so its parts show figures of the same moment.
 */
import { Button, Chip, MainHead, useWords } from '@kavold/ui'
import { useWorld } from '../../data/react'
import type { World } from '../../data/records/world'
import { accountSplit } from '../../data/views/day/results'
import { Work } from '../../shell/work'
import { AccountSplitCard } from './account-card'
import { AgeCard } from './age-card'
import { TopCustomersCard } from './customers-card'
import { MarginTable } from './margin-table'
import { OffersOutcomeCard } from './offers-card'
import { resultsWords } from './results.i18n'
import './results.css'

/** What is left for the firm, and where it comes from. */
export default function Auswertung() {
  const world = useWorld()
  return (
    <Work>
      <ResultsHead world={world} />
      <div className="cols wide-left">
        <AccountSplitCard world={world} />
        <OffersOutcomeCard world={world} />
      </div>
      <MarginTable world={world} />
      <div className="cols">
        <AgeCard world={world} />
        <TopCustomersCard world={world} />
      </div>
    </Work>
  )
}

/**
 * The main button depends on unclearedCount: above 0 it is the primary one and carries the count,
 * at 0 it is a plain link to the same page. The year in the chip is the first four characters of
 * world.now.
 */
function ResultsHead({ world }: { readonly world: World }) {
  const t = useWords(resultsWords)
  const { unclearedCount } = accountSplit(world)
  const actions = (
    <>
      <Chip icon="calendar">{t('period', { year: world.now.slice(0, 4) })}</Chip>
      {unclearedCount > 0 ? (
        <Button kind="primary" icon="stamp" count={unclearedCount} to="/zahlungen">
          {t('toMatch')}
        </Button>
      ) : (
        <Button to="/zahlungen">{t('toPayments')}</Button>
      )}
    </>
  )
  return <MainHead title={t('title')} sub={t('sub')} actions={actions} />
}
