/*
 * Lists the number circles in a ledger, a row for offers, invoices, cancellations and reminders,
 * all worked out from the world by one call. Nothing here is edited, so the panel takes no form.
 * CircleRow gives the four rows the same cells and fills in a word where no last number exists.
 */
import { Chip, Ledger, LedgerCell, LedgerRow, LightLabel, Panel, useWords, wholeCodes } from '@kavold/ui'
import type { ReactNode } from 'react'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { numberCircleFacts } from '../../data/views/settings/number-circles'
import { templatesWords } from './templates.i18n'

/** Which numbers were given, and which come next. */
export function CirclesPanel({ world }: { readonly world: World }) {
  const { t, format } = useTexts(templatesWords)
  // Offers and invoices bring both a last and a next number. Cancellations and reminders bring
  // only the last one, so their next column holds a fixed text. The new year's date and first
  // number go into the note below the ledger.
  const { offer, invoice, cancellation, reminder, newYear } = numberCircleFacts(world)
  return (
    <Panel title={t('numTitle')} sub={<Chip s="ok">{t('numLight')}</Chip>}>
      <Ledger label={t('numAria')} columns={[t('colDoc'), t('colLast'), t('colNext'), t('colGaps')]}>
        <CircleRow
          name={t('rowOffers')}
          pattern={t('patternOffer', offer)}
          last={offer.last}
          next={offer.next}
          gaps={t('gapsOffer')}
        />
        <CircleRow
          name={t('rowInvoices')}
          pattern={t('patternInvoice', invoice)}
          last={invoice.last}
          next={invoice.next}
          gaps={<LightLabel s="ok">{t('gapsInvoice')}</LightLabel>}
        />
        <CircleRow
          name={t('rowCancel')}
          pattern={t('patternCancel')}
          last={cancellation}
          next={t('nextCancel')}
          gaps={t('gapsCancel')}
        />
        <CircleRow
          name={t('rowReminder')}
          pattern={t('patternReminder')}
          last={reminder && t('lastReminder', { step: t(`step_${reminder.step}`), number: reminder.number })}
          next={t('nextReminder')}
          gaps={t('gapsReminder')}
        />
      </Ledger>
      <p className="small muted">
        {wholeCodes(t('numNote', { date: format.date(newYear.date, 'numeric'), first: newYear.first }))}
      </p>
    </Panel>
  )
}

interface CircleRowProps {
  readonly name: string
  readonly pattern: string
  /**
   * Undefined while nothing was given yet. A missing reminder passes through as it is, so its text
   * is not built from an absent step and number.
   */
  readonly last: string | undefined
  readonly next: string
  /**
   * A node and not a string, because the invoice row passes a label with a light where the others
   * pass plain text.
   */
  readonly gaps: ReactNode
}

/**
 * Falls back with ?? and so only on a missing value: an empty string would be shown as an empty
 * cell.
 */
function CircleRow({ name, pattern, last, next, gaps }: CircleRowProps) {
  const t = useWords(templatesWords)
  return (
    <LedgerRow name={name} about={pattern}>
      <LedgerCell as="fact" label={t('colLast')}>
        {last ?? t('none')}
      </LedgerCell>
      <LedgerCell as="fact" label={t('colNext')}>
        {next}
      </LedgerCell>
      <LedgerCell as="fact" label={t('colGaps')}>
        {gaps}
      </LedgerCell>
    </LedgerRow>
  )
}
