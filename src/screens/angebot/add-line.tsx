import { useOverlay, useWords } from '@kavold/ui'
import { offerEditorWords } from '../../panes/offer-editor.i18n'
import { PriceSearch } from '../../panes/price-search'

/** The empty line under the sheet: what is found here is looked at before it becomes a line. */
export function AddLine({ offerId }: { readonly offerId: string }) {
  const t = useWords(offerEditorWords)
  const { open } = useOverlay()
  return (
    <PriceSearch
      words={{
        label: t('addLine'),
        placeholder: t('addLinePlaceholder'),
        matches: t('pickLabel'),
        none: t('pickNone'),
        meta: (kind, per) => t('pickMeta', { kind, per }),
        metaWithoutPrice: (kind) => t('pickNoPrice', { kind }),
      }}
      onChoose={(item) => open('ov-position', { offerId, priceItemId: item.id })}
    />
  )
}
