/*
 * Lists three products in one dialog, all laid out by the same helper. The entry for `parvi` is a
 * real link that opens its public page in a new tab. The others look like links but close the
 * dialog and answer with a toast.
 */
import {
  Link,
  Overlay,
  type Product,
  ProductMark,
  ProductName,
  productHosts,
  productNames,
  useHeadingId,
  useLanguage,
  useOverlay,
  useToast,
  useWords,
} from '@kavold/ui'
import { publicSiteUrl } from '../browser/public-site'
import { systemOverlayWords } from './system.i18n'
import './overlays.css'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-family': undefined
  }
}

/** The products of the family. Only this one's page can be opened; the others say where they live. */
export function FamilyOverlay() {
  const { close } = useOverlay()
  const toast = useToast()
  const language = useLanguage()
  const t = useWords(systemOverlayWords)

  // Shared by the real link and the siblings, so that the entries can't drift apart in look.
  const content = (product: Product, does: string) => (
    <>
      <ProductMark product={product} symbol={product} />
      <span>
        <b>
          <ProductName product={product} />
        </b>
        <span className="meta">
          {does} {productHosts[product]}
        </span>
      </span>
    </>
  )
  const sibling = (product: Product, does: string) => (
    <Link
      className="np"
      to="/start"
      onClick={(event) => {
        // Stops the link from going to `/start`, which is only there because a link needs a
        // target. The name and the address are told in the toast instead.
        event.preventDefault()
        close()
        toast(t('familyOther', { name: productNames[product], address: productHosts[product] }))
      }}
    >
      {content(product, does)}
    </Link>
  )

  // `useHeadingId` is a hook called within the markup. It must stay outside conditions and
  // callbacks, so that the order of hooks is the same on each render.
  return (
    <Overlay id="ov-family">
      <div className="dialog family">
        <p className="fam-head" id={useHeadingId()}>
          {t('familyHead')}
        </p>
        <a
          className="np"
          href={publicSiteUrl(language)}
          target="_blank"
          rel="noopener noreferrer"
          aria-current="true"
          onClick={close}
        >
          {content('parvi', t('familyParvi'))}
          <span className="vh">{t('familyNewTab')}</span>
        </a>
        {sibling('zarp', t('familyZarp'))}
        {sibling('kolv', t('familyKolv'))}
      </div>
    </Overlay>
  )
}
