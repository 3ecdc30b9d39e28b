/*
 * Draws the head of the price book page with its actions, which open overlays by their id. The
 * import button needs both the right to see margins and something waiting in the price list.
 */
import { Button, MainHead, useOverlay, useWords } from '@kavold/ui'
import { useRights } from '../../data/react'
import type { World } from '../../data/records/world'
import { priceBookWords } from '../../prices/price-book.i18n'

export function PriceBookHead({ world }: { readonly world: World }) {
  const t = useWords(priceBookWords)
  const { open } = useOverlay()
  const { seeMargins } = useRights()
  // A missing price list counts as one with nothing in it.
  const { changes = [], newArticles = [] } = world.priceList ?? {}
  // New articles count only when no price has changed: 3 changes and 5 articles give 3, no changes
  // and 5 articles give 5. The button's label follows the same rule.
  const waiting = changes.length || newArticles.length
  return (
    <MainHead
      look="explains"
      title={t('title')}
      sub={t('sub', { firm: world.workspace.name })}
      actions={
        <>
          <Button icon="plus" onClick={() => open('ov-leistung')}>
            {t('newService')}
          </Button>
          {seeMargins && waiting > 0 && (
            <Button kind="primary" icon="upload" count={waiting} onClick={() => open('ov-import')}>
              {t(changes.length > 0 ? 'importList' : 'importNew')}
            </Button>
          )}
        </>
      }
    />
  )
}
