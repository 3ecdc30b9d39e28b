import { memo } from 'react'
import { type Drawing, drawings } from './drawings'
import { LampSymbol, markSymbols, TuviSymbol } from './symbols'

/** All drawings of the page. Stands once in it; icons and marks refer to its symbols by id. */
export const IconSprite = memo(() => (
  <svg className="sprite" aria-hidden="true" focusable="false">
    <defs>
      <StampInk />
      <clipPath id="tv-eyeclip">
        <circle cx="16.2" cy="11" r="4.25" />
      </clipPath>
    </defs>
    {markSymbols}
    {Object.entries(drawings).map(([name, drawing]) =>
      name === 'tuvi' ? <TuviSymbol key={name} /> : <IconSymbol key={name} name={name} drawing={drawing} />,
    )}
    <LampSymbol />
  </svg>
))

function IconSymbol({ name, drawing }: { name: string; drawing: Drawing }) {
  const [lines, dots] = typeof drawing === 'string' ? [drawing, ''] : drawing
  return (
    <symbol id={`i-${name}`} viewBox="0 0 20 20">
      {lines && <path d={lines} />}
      {dots && <path className="dot" strokeWidth="2.25" d={dots} />}
    </symbol>
  )
}

/** Frays the edge of an imprint and lets its ink lie unevenly, as rubber on paper does. */
const StampInk = () => (
  <filter id="bleed" x="-6%" y="-12%" width="112%" height="124%" colorInterpolationFilters="sRGB">
    <feTurbulence type="fractalNoise" baseFrequency="0.9" numOctaves="2" seed="11" result="grain" />
    <feDisplacementMap
      in="SourceGraphic"
      in2="grain"
      scale="0.9"
      xChannelSelector="R"
      yChannelSelector="G"
      result="edge"
    />
    <feTurbulence type="fractalNoise" baseFrequency="0.06 0.11" numOctaves="2" seed="4" result="cloud" />
    <feColorMatrix in="cloud" values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  0 0 0 0.9 0.42" result="density" />
    <feComposite in="edge" in2="density" operator="in" />
  </filter>
)
