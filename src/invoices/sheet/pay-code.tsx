import { modulePath, qrModules } from './qr-path'

/** The text as a code to scan. Stands in a box of class `sheet paycode`, which is the light ground that it needs. */
export function PayCode({ text, label }: { readonly text: string; readonly label: string }) {
  const modules = qrModules(text)
  return (
    <svg viewBox={`0 0 ${modules.length} ${modules.length}`} role="img" aria-label={label} shapeRendering="crispEdges">
      <path d={modulePath(modules)} />
    </svg>
  )
}
