/*
 * Shows how the month's work splits between rules, checks and language, followed by the limit. The
 * counts come from assistUsage and only feed the bars; the rows of text are fixed, and LimitMeter
 * gets the world to work from. The limit isn't changed here, the button leads to another page for
 * that.
 */
import { Button, KeyValueRows, Panel } from '@kavold/ui'
import { BarRow, Bars } from '../../blocks/bars'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { barWidth } from '../../data/views/day/bars'
import { assistUsage } from '../../data/views/tuvi/assist-usage'
import { LimitMeter } from '../../tuvi/limit-meter'
import { checkAidWords } from './check-aid.i18n'

/** Which step did this month's work, and what it may cost. */
export function FrugalPanel({ world }: { readonly world: World }) {
  const { t, format } = useTexts(checkAidWords)
  const { month, rules, checks, language } = assistUsage(world)
  // The common base that makes the bars parts of one whole: with 60, 30 and 10 it is 100, and
  // barWidth gets each count against it. In a month without any work it is 0.
  const all = rules + checks + language
  return (
    <Panel id="sparsam" title={t('sparsamTitle')} sub={t('sparsamSub', { month: format.monthName(month) })}>
      <p className="small">{t('sparsamText')}</p>
      <Bars label={t('barsAria')}>
        <BarRow label={<b>{t('barRules')}</b>} width={barWidth(rules, all)} value={String(rules)} />
        <BarRow label={<b>{t('barChecks')}</b>} width={barWidth(checks, all)} value={t('barNone', { n: checks })} />
        <BarRow label={<b>{t('barLang')}</b>} width={barWidth(language, all)} value={t('barNone', { n: language })} />
      </Bars>
      <KeyValueRows
        rows={[
          { dt: t('kvRules'), dd: t('kvRulesText') },
          { dt: t('kvChecks'), dd: t('kvChecksText') },
          { dt: t('kvLang'), dd: t('kvLangText') },
        ]}
      />
      <LimitMeter world={world} />
      <KeyValueRows rows={[{ dt: t('kvOver'), dd: t('kvOverText') }]} />
      <div className="actions">
        <Button sm to="/abo">
          {t('changeLimit')}
        </Button>
      </div>
    </Panel>
  )
}
