/*
 * Shows the assistant's use in the current month beside the limit on its spending, which the owner
 * can change here. Usage is worked out from the world, while the limit is a field of the
 * workspace. A choice in the list runs a command at once, without a button to save, and the list
 * then shows whatever the workspace holds.
 */
import { Button, KeyValueRows, Panel } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import type { World } from '../../data/records/world'
import { assistUsage } from '../../data/views/tuvi/assist-usage'
import { LimitMeter } from '../../tuvi/limit-meter'
import { accountWords } from './account.i18n'

/**
 * Amounts in cents, the unit in which the workspace holds the limit.
 */
const tuviLimitOptions: readonly number[] = [500, 1000, 2000]

interface TuviPanelProps {
  readonly world: World
  readonly isOwner: boolean
}

/** What the assistant has done and spent this month, and what it may spend. */
export function TuviPanel({ world, isOwner }: TuviPanelProps) {
  const { t, format } = useTexts(accountWords)
  const { month, rules, spentCents } = assistUsage(world)
  // `null` means that no limit is set, which is not the same as a limit of 0.
  const limit = world.workspace.tuviLimitCents
  const monthName = format.monthName(month)
  const spent = format.money(spentCents)
  return (
    <Panel title={t('tuviTitle')} sub={t('tuviSub', { month: monthName })}>
      <LimitMeter world={world} />
      <div className="pair">
        <LimitField limit={limit} disabled={!isOwner} />
        <Panel>
          <KeyValueRows
            rows={[
              { dt: t('kvRules'), dd: t('kvRulesText', { n: rules, month: monthName }) },
              { dt: t('kvChecks'), dd: t('kvChecksText') },
              { dt: t('kvLang'), dd: t('kvLangText', { spent }) },
            ]}
          />
          <div className="actions">
            <Button sm to="/pruefhilfe">
              {t('seeSparsam')}
            </Button>
          </div>
        </Panel>
      </div>
    </Panel>
  )
}

/**
 * `null` and the empty option stand for each other: `limit ?? ''` selects that option, and an
 * empty value is turned back into `null`. With `||` a limit of 0 would wrongly show as no limit.
 */
function LimitField({ limit, disabled }: { readonly limit: number | null; readonly disabled: boolean }) {
  const { t, format } = useTexts(accountWords)
  const run = useRun()
  // A limit outside the usual choices is added at the end, since the list would otherwise have no
  // option for the current value. A limit of 1500 gives 500, 1000, 2000, 1500; a limit of 1000
  // adds nothing, so no option appears twice.
  const amounts = limit === null || tuviLimitOptions.includes(limit) ? tuviLimitOptions : [...tuviLimitOptions, limit]
  // The message depends on `null` and not on falsiness, so a limit of 0 would be announced as an
  // amount.
  const setLimit = (cents: number | null) =>
    run(({ commands }) => commands.assist.setLimit(cents), {
      say: cents === null ? t('limitSaidNone') : t('limitSaid', { limit: format.money(cents) }),
    })
  return (
    <Panel>
      <label htmlFor="ab-grenze">
        {t('limitLabel')}
        <select
          id="ab-grenze"
          aria-describedby="ab-grenze-help"
          value={limit ?? ''}
          disabled={disabled}
          onChange={({ target }) => setLimit(target.value === '' ? null : Number(target.value))}
        >
          {amounts.map((cents) => (
            <option key={cents} value={cents}>
              {format.money(cents)}
            </option>
          ))}
          <option value="">{t('limitNone')}</option>
        </select>
      </label>
      <p className="small muted" id="ab-grenze-help">
        {t('limitHelp')}
      </p>
    </Panel>
  )
}
