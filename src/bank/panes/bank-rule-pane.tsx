/*
 * Shows one rule for bank lines, the switch that turns it on or off, and a list of the remaining
 * rules. BankRulePane settles which rule is shown and hands it to RuleSwitch, which sends the
 * change as a command. No state is kept here: the switch shows the flag of the rule it was given,
 * and which rule is picked is up to the component that passes onPick.
 */
import { KeyValueRows, Panel } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { Switch } from '../../blocks/switch'
import { useRun } from '../../data/react'
import type { BankRule } from '../../data/records/bank'
import type { World } from '../../data/records/world'
import { paymentsWords } from '../payments.i18n'
import './bank-rule-pane.css'

interface BankRulePaneProps {
  /** The first of all rules, unless one is given. */
  readonly rule: BankRule | undefined
  readonly world: World
  /** Given, the other rules can be picked. */
  readonly onPick?: (ruleId: string) => void
}

/** A decision taken once for all lines of a kind, and the switch that ends it. */
export function BankRulePane({ rule, world, onPick }: BankRulePaneProps) {
  const { t, format } = useTexts(paymentsWords)
  const rules = [...world.bankRules.values()]
  // Without a given rule, the order of the rules in the world decides which one is shown.
  const shown = rule ?? rules[0]
  // Reached only if no rule was given and the world has none either.
  if (!shown) return null
  // A rule may name a category that is not found; the text below then gets no name, and nothing
  // throws.
  const category = world.categories.get(shown.category)
  return (
    <>
      <h2>{t('lnRule', { rule: format.text(shown.name) })}</h2>
      <p className="sub">{t(shown.active ? 'ruleSub' : 'ruleOffSub')}</p>
      <KeyValueRows
        rows={[
          { dt: t('kvWhen'), dd: format.text(shown.when) },
          { dt: t('kvThen'), dd: t('kvThenValue', { category: category && format.text(category.name) }) },
          {
            dt: t('kvSet'),
            dd: t('kvSetValue', {
              date: format.date(shown.createdOn, 'numeric'),
              name: world.people.get(shown.createdBy)?.name,
            }),
          },
          { dt: t('kvHits'), dd: t('kvHitsValue', { n: shown.hits, date: format.date(shown.lastHit) }) },
        ]}
      />
      <RuleSwitch rule={shown} />
      <OtherRules rules={rules.filter((other) => other.id !== shown.id)} onPick={onPick} />
    </>
  )
}

/**
 * The name of a rule comes in a form that format.text has to turn into a string. It is renamed
 * here so that the finished string can be called name.
 */
function RuleSwitch({ rule: { id, name: names, active } }: { readonly rule: BankRule }) {
  const { t, format } = useTexts(paymentsWords)
  const run = useRun()
  const name = format.text(names)
  // The message follows next, the state asked for, because active still holds the old one at this
  // point. Switching off a rule that is on calls turn(false) and says 'ruleOffSaid'.
  const turn = (next: boolean) =>
    run(({ commands }) => commands.bank.setRuleActive(id, next), {
      say: t(next ? 'ruleOnSaid' : 'ruleOffSaid', { name }),
    })
  return <Switch label={t('ruleActive')} name={t('ruleActiveLabel', { name })} checked={active} onChange={turn} />
}

interface OtherRulesProps {
  readonly rules: readonly BankRule[]
  /**
   * Taken from the props of the pane, so the two signatures cannot drift apart. It may be
   * undefined but not left out, which makes the caller pass it on.
   */
  readonly onPick: BankRulePaneProps['onPick']
}

/**
 * With onPick each name is a button that hands over the id of its rule; without it the name is
 * only bold text. The rule on show has been filtered out by the caller, so of three rules two are
 * listed and the panel counts 2.
 */
function OtherRules({ rules, onPick }: OtherRulesProps) {
  const { t, format } = useTexts(paymentsWords)
  if (rules.length === 0) return null
  return (
    <Panel title={t('moreRules')} sub={rules.length}>
      <ul className="list rule-list">
        {rules.map(({ id, name, when, hits }) => (
          <li key={id}>
            <span>
              {onPick ? (
                <button type="button" className="linkbtn" onClick={() => onPick(id)}>
                  {format.text(name)}
                </button>
              ) : (
                <b>{format.text(name)}</b>
              )}
              <span className="meta">{format.text(when)}</span>
            </span>
            <span className="small muted">{t('ruleHits', { n: hits })}</span>
          </li>
        ))}
      </ul>
    </Panel>
  )
}
