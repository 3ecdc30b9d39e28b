/*
 * Shows who is about to stamp, the button to hold and the button that dismisses the suggestion. It
 * sends no match itself: onStamp comes from the sheet, and the kind just picks the wording on the
 * button.
 */
import { HoldButton, HoldHint } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { usePerson } from '../../data/react'
import { DismissButton } from '../dismiss-button'
import { paymentsWords } from '../payments.i18n'
import type { SheetPartProps } from './sheet-part-props'

/** The stamp and, for a suggestion that is wrong, the way to put it aside. */
export function SheetDecision({ kind, line, world, onStamp }: SheetPartProps & { readonly onStamp: () => unknown }) {
  const { t, format } = useTexts(paymentsWords)
  // The person may not be found. Name and role are then left without a value, and the guard on me
  // keeps format.text from reading a missing title.
  const me = world.people.get(usePerson())
  const amount = format.money(line.amountCents)
  return (
    <div className="decide">
      <p className="small">{t('stampsBy', { name: me?.name, role: me && format.text(me.title) })}</p>
      <div className="actions">
        <HoldButton icon="pen" hint={t('holdHint')} onStamp={onStamp}>
          {t(kind === 'match' ? 'holdMatch' : 'holdSplit', { amount })}
        </HoldButton>
        <DismissButton line={line} />
      </div>
      <HoldHint />
    </div>
  )
}
