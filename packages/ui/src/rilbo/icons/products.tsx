/*
 * Holds the product names and hosts and draws them as marks, names and wordmarks. The mark only
 * refers to a symbol by id, so the icon sprite has to be in the same page for it to show anything.
 */
import type { Address } from '../app'
import { classNames } from '../class-names'
import { Link } from '../pointing/link'

export const productNames = { parvi: 'Kavold Parvi', kolv: 'Kavold Kolv', zarp: 'Kavold Zarp' } as const
export type Product = keyof typeof productNames

/** Where the products are reached. The names under `.example` belong to nobody. */
export const productHosts = {
  parvi: 'parvi.kavold.example',
  kolv: 'kolv.kavold.example',
  zarp: 'zarp.kavold.example',
} as const satisfies Record<Product, string>

/** The built-in assistant. */
export const assistantName = 'Tuvi'

/** The family's face, or a product's own mark, in the ink of a product. */
export function ProductMark({ product, symbol = 'kavold' }: { product: Product; symbol?: Product | 'kavold' }) {
  // Ink and symbol are independent: with `symbol` left out, each product shows the family's face
  // in its own ink.
  return (
    <span className="mark" data-ink={product}>
      <svg aria-hidden="true">
        <use href={`#m-${symbol}`} />
      </svg>
    </span>
  )
}

export function ProductName({ product }: { product: Product }) {
  // The first word is the family and the rest the product's own name: "Kavold Parvi" gives
  // "Kavold" and ["Parvi"]. A name of one word would leave `own` empty and render no second span.
  const [family, ...own] = productNames[product].split(' ')
  return (
    <>
      {family}
      {own.length > 0 && (
        <>
          {' '}
          <span className="wm-p">{own.join(' ')}</span>
        </>
      )}
    </>
  )
}

export function Wordmark({ product, to, large }: { product: Product; to?: Address | undefined; large?: boolean }) {
  const className = classNames('wordmark', large && 'lg')
  const content = (
    <>
      <ProductMark product={product} />
      <span className="name">
        <ProductName product={product} />
      </span>
    </>
  )
  // Without a target the same content stands in a plain span, so it can't be focused or followed.
  return to ? (
    <Link to={to} className={className}>
      {content}
    </Link>
  ) : (
    <span className={className}>{content}</span>
  )
}

export function MadeBy({ product }: { product: Product }) {
  return (
    <span className="made">
      <ProductMark product={product} />
      {productNames[product]}
    </span>
  )
}
