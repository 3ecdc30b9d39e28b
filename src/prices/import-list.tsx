/*
 * Shows the supplier's list that waits in the world and lets the user apply it through two
 * separate commands, one for changed costs and one for new articles. The overlay holds which of
 * the two views is wanted and hands the setter down, so either view can switch to the other. Each
 * view builds its message first, runs its command, and leaves the dialog only when the command has
 * succeeded.
 */
import {
  ActionsAtHand,
  Button,
  Chip,
  Dialog,
  DialogHead,
  keepingFocus,
  Ledger,
  LedgerCell,
  LedgerRow,
  Overlay,
  useOverlay,
  useWords,
} from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../blocks/format'
import { useRun, useWorld } from '../data/react'
import type { SupplierPriceList } from '../data/records/price-book'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { type PriceListChangeRow, priceListChangeRows } from '../data/views/prices/supplier-list'
import { longUnit } from '../documents/units'
import { priceBookWords } from './price-book.i18n'
import './price-book.css'

declare module '@kavold/ui/core' {
  // Merges the overlay's id into the library's interface, so that the id is known to the type
  // checker. Its type is undefined, as the overlay carries no data of its own.
  interface AppOverlays {
    'ov-import': undefined
  }
}

/**
 * The view that is asked for, which isn't always the one shown: 'changes' gives way when the list
 * has none.
 */
type ListView = 'changes' | 'new'

/** Takes a supplier's list over in two steps: the changed purchase prices, and the articles that are new. */
export function PriceListImportOverlay() {
  const world = useWorld()
  const [view, setView] = useState<ListView>('changes')
  // Read afresh from the world on each render, so the dialog follows the list as commands change
  // it.
  const list = world.priceList
  // The order of the tests matters: the list must exist before its changes are counted. A list
  // with 0 changes and 3 new articles shows the new ones at once, although the view still starts
  // as 'changes'.
  return (
    <Overlay id="ov-import">
      <Dialog wide>
        {!list ? (
          <NothingWaits />
        ) : view === 'changes' && list.changes.length > 0 ? (
          <ChangedCosts world={world} list={list} onView={setView} />
        ) : (
          <NewArticles list={list} onView={setView} />
        )}
      </Dialog>
    </Overlay>
  )
}

function NothingWaits() {
  const t = useWords(priceBookWords)
  return (
    <>
      <DialogHead title={t('importTitle')} />
      <p>{t('nothingToImport')}</p>
    </>
  )
}

interface ListProps {
  readonly list: SupplierPriceList
  readonly onView: (view: ListView) => void
}

/**
 * Expects a list with at least one change, which the overlay has checked. The rows come from the
 * world rather than from the list's own changes, because the view function adds prices and margins
 * to them.
 */
function ChangedCosts({ world, list, onView }: ListProps & { readonly world: World }) {
  const { t, format } = useTexts(priceBookWords)
  const { close } = useOverlay()
  const run = useRun()
  // The last two are renamed to fit the placeholders of the foot text, where they stand beside the
  // changed and the new ones.
  const { supplier, file, rows, changes, newArticles, noMatch: rest, unchanged: same } = list
  const changed = changes.length
  const fresh = newArticles.length

  // The count in the message is the one of this render, fixed before the command can alter the
  // list. If the command doesn't succeed, the dialog stays open and the user can try again.
  const take = async () => {
    const say = t('costsTaken', { n: changed, date: format.date(stampDate(world.now), 'numeric') })
    if (await run(({ commands }) => commands.priceBook.applyListCosts(), { say })) close()
  }
  return (
    <>
      <DialogHead title={t('importTitle')} sub={t('importSub', { supplier, file, rows })} />
      <div className="list-columns">
        <Chip>{t('chipArticle')}</Chip>
        <Chip>{t('chipCost')}</Chip>
        <Chip>{t('chipUnit')}</Chip>
      </div>
      <Ledger
        label={t('changedLabel')}
        columns={[
          t('colItem'),
          { end: t('colOld') },
          { end: t('colNew') },
          { end: t('colYourPrice') },
          { end: t('colAfter') },
        ]}
        foot={
          <tfoot className="list-foot">
            <tr>
              <td colSpan={5}>{t('changedFoot', { changed, fresh, rest, same })}</td>
            </tr>
          </tfoot>
        }
      >
        {priceListChangeRows(world).map((row) => (
          <ChangeRow key={row.item.id} row={row} />
        ))}
      </Ledger>
      <p className="small muted">{t('importNote')}</p>
      <ActionsAtHand>
        <Button kind="primary" count={changed} onClick={take}>
          {t('takeCosts')}
        </Button>
        {fresh > 0 && (
          <Button count={fresh} onClick={keepingFocus(() => onView('new'))}>
            {t('seeNew')}
          </Button>
        )}
        <Button kind="quiet" onClick={close}>
          {t('back')}
        </Button>
      </ActionsAtHand>
    </>
  )
}

/**
 * Sets the old cost against the new one, with the margin that would follow. Any direction other
 * than 'up' is worded as cheaper.
 */
function ChangeRow({ row }: { readonly row: PriceListChangeRow }) {
  const { t, format } = useTexts(priceBookWords)
  const { item, oldCostCents, newCostCents, priceCents, before, after, direction } = row
  // Missing values get words instead of an amount: an unknown old cost, a price not yet set and a
  // margin that can't be told. A missing earlier margin simply leaves out the small text.
  return (
    <LedgerRow name={format.text(item.name)} about={t(direction === 'up' ? 'dearer' : 'cheaper')}>
      <LedgerCell as="fact" num label={t('colOld')}>
        {oldCostCents === null ? t('marginUnknown') : format.money(oldCostCents)}
      </LedgerCell>
      <LedgerCell as="amount">{format.money(newCostCents)}</LedgerCell>
      <LedgerCell as="fact" num label={t('colYourPrice')}>
        {priceCents === null ? t('priceNone') : format.money(priceCents)}
      </LedgerCell>
      <LedgerCell
        as="fact"
        num
        label={t('colAfter')}
        small={before && t('before', { pct: format.permille(before.permille) })}
      >
        {after ? format.permille(after.permille) : t('marginUnknown')}
      </LedgerCell>
    </LedgerRow>
  )
}

/**
 * Lists the articles that would be added, with the supplier's cost; no selling price is shown or
 * asked for here.
 */
function NewArticles({ list, onView }: ListProps) {
  const { t, format } = useTexts(priceBookWords)
  const { close } = useOverlay()
  const run = useRun()
  const { supplier, changes, newArticles } = list
  const n = newArticles.length

  const take = async () => {
    const say = t('newTaken', { n })
    // Stops before the view is reset, so after a failure the user still sees the new articles.
    if (!(await run(({ commands }) => commands.priceBook.adoptNewArticles(), { say }))) return
    // The view is held by the overlay component outside this one. Setting it back first means that
    // 'changes' is asked for again if that component stays mounted after closing.
    onView('changes')
    close()
  }
  // The quiet button leads back only if there are changes to go back to. Without them, asking for
  // 'changes' would show this same view again, so the button closes the dialog instead.
  return (
    <>
      <DialogHead title={t('newTitle')} sub={t('newSub', { supplier, n })} />
      <Ledger label={t('newLabel')} columns={[t('colService'), t('colUnit'), { end: t('newColCost') }]}>
        {newArticles.map(({ id, name, note, unit, costCents }) => (
          <LedgerRow key={id} name={format.text(name)} about={format.text(note)}>
            <LedgerCell as="side">{longUnit(unit, format.lang)}</LedgerCell>
            <LedgerCell as="amount">{format.money(costCents)}</LedgerCell>
          </LedgerRow>
        ))}
      </Ledger>
      <p className="small muted">{t('newNote')}</p>
      <ActionsAtHand>
        <Button kind="primary" count={n} onClick={take}>
          {t('takeNew')}
        </Button>
        {changes.length > 0 ? (
          <Button kind="quiet" onClick={keepingFocus(() => onView('changes'))}>
            {t('back')}
          </Button>
        ) : (
          <Button kind="quiet" onClick={close}>
            {t('cancel')}
          </Button>
        )}
      </ActionsAtHand>
    </>
  )
}
