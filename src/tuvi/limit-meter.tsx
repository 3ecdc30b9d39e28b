/*
 * Shows this month's spending on the language model as a meter against the workspace's limit, in
 * words and as a bar.
 */
import { defineWords } from '@kavold/ui/core'
import { Meter } from '../blocks/bars'
import { useTexts } from '../blocks/format'
import type { World } from '../data/records/world'
import { barWidth } from '../data/views/day/bars'
import { assistUsage } from '../data/views/tuvi/assist-usage'

/**
 * The placeholders in braces must be the same in each language, since one call fills them for all
 * three.
 */
const meterWords = defineWords({
  en: {
    label: 'Limit for the language model',
    value: '{spent} of {limit}',
    none: '{spent}, no limit',
  },
  de: {
    label: 'Grenze für das Sprachmodell',
    value: '{spent} von {limit}',
    none: '{spent}, keine Grenze',
  },
  tr: {
    label: 'Dil modeli için sınır',
    value: '{spent} / {limit}',
    none: '{spent}, sınır yok',
  },
})

/** What the language model has cost this month, and what it may cost. */
export function LimitMeter({ world }: { readonly world: World }) {
  const { t, format } = useTexts(meterWords)
  const { spentCents } = assistUsage(world)
  // Null means no limit, which is not the same as zero. Null gives the wording without a limit and
  // a bar of width 0; a limit of 0 is still printed as the limit, but goes to `barWidth` as 1.
  const limit = world.workspace.tuviLimitCents
  const spent = format.money(spentCents)
  return (
    <Meter
      label={t('label')}
      value={limit === null ? t('none', { spent }) : t('value', { spent, limit: format.money(limit) })}
      // With a limit of nothing, whatever was spent fills it.
      width={limit === null ? 0 : barWidth(spentCents, Math.max(1, limit))}
    />
  )
}
