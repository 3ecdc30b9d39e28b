/*
 * Chooses the VAT scheme in the unsaved form and the day from which it applies. The scheme in
 * force comes from the world, and comparing it with the form decides whether the date can be
 * edited.
 */
import { Panel } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { Segments } from '../../blocks/segments'
import { TextField } from '../../blocks/text-field'
import { stampDate } from '../../data/values/dates'
import { chooseVat, vatInForce } from '../../data/views/settings/document-settings'
import { templatesWords } from './templates.i18n'
import type { DocumentPanelProps } from './use-document-form'

/** Whether the firm's documents carry VAT, and from when. */
export function VatSchemePanel({ world, documents: { form, change } }: DocumentPanelProps) {
  const { t, format } = useTexts(templatesWords)
  const inForce = vatInForce(world)
  // While the form holds the scheme in force, its start date is shown but locked. With "regular"
  // in force, picking "small" opens the field with the form's own date and today as the earliest
  // day; picking "regular" again locks it. Each pick goes through chooseVat, which works out the
  // form's changes from the world and the scheme.
  const isInForce = form.vat === inForce.scheme
  return (
    <Panel title={t('vatTitle')} sub={t('vatSub')}>
      <Segments
        label={t('vatGroup')}
        options={[
          { value: 'regular', text: t('vatRegular') },
          { value: 'small', text: t('vatSmall') },
        ]}
        chosen={form.vat}
        onChoose={(scheme) => change(chooseVat(world, scheme))}
      />
      <p>{t(form.vat === 'small' ? 'vatSmallText' : 'vatRegularText')}</p>
      <div className="since">
        <TextField
          label={t('vatFrom')}
          id="vo-from"
          type="date"
          value={isInForce ? inForce.from : form.vatFrom}
          min={isInForce ? undefined : stampDate(world.now)}
          disabled={isInForce}
          onChange={(vatFrom) => change({ vatFrom })}
        />
        {isInForce && <span className="muted">{t('vatSince', { date: format.date(inForce.from, 'numeric') })}</span>}
      </div>
      <p className="small muted">{t('vatHelp')}</p>
    </Panel>
  )
}
