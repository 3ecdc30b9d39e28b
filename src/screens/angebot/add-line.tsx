import { useOverlay } from '@kavold/ui'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import { PriceSearch } from '../../prices/price-search'

/** The empty line under the sheet: what is found here is looked at before it becomes a line. */
export function AddLine({ offerId }: { readonly offerId: string }) {
  const { open } = useOverlay()
  return (
    <PriceSearch words={offerEditorWords} onChoose={(item) => open('ov-position', { offerId, priceItemId: item.id })} />
  )
}
