/** The face of the family, which the assistant shares. */
const body = 'M15.7 3.5c4.7 0 7.1 3.4 7.1 8.5s-2.4 8.5-7.1 8.5-7.1-3.4-7.1-8.5 2.4-8.5 7.1-8.5'

/** In marks `f` is filled with the ink, `k` with the ground beneath; `ks` is a stroke of that ground. */
export const markSymbols = (
  <>
    <symbol id="m-parvi" viewBox="0 0 24 24">
      <path d="M14 21H4.5V3h9L18 7.5v2M8 8.5h4M8 12.5h3" />
      <path className="f" d="M11.2 17.9l6.2-6.2a2.9 2.9 0 0 1 4.1 4.1l-6.2 6.2a2.9 2.9 0 0 1-4.1-4.1" />
      <path className="ks" d="M14.3 14.8l4.1 4.1" />
    </symbol>
    <symbol id="m-kolv" viewBox="0 0 24 24">
      <path d="M12 3v18M8 21h8M5 6h14M5 6l-3 7.5a3.2 3.2 0 0 0 6 0zM19 6l-3 7.5a3.2 3.2 0 0 0 6 0z" />
    </symbol>
    <symbol id="m-kavold" viewBox="0 0 24 24">
      <path d="M3.4 8H6M1.6 12h4M3.4 16H6" />
      <path className="f" d={body} />
      <circle className="k" cx="16.2" cy="11" r="4.1" />
      <circle className="f" cx="16" cy="11.5" r="2" />
    </symbol>
    <symbol id="m-zarp" viewBox="0 0 24 24">
      <path d="M3 4h18v6h-5v11H8V10H3z" />
      <circle className="f" cx="12" cy="7" r="1.6" />
    </symbol>
  </>
)

/** Its moods are set in the style sheet, by the attribute `data-tuvi` on the element that shows it. */
export const TuviSymbol = () => (
  <symbol id="i-tuvi" viewBox="0 0 24 24">
    <g className="tv-lines">
      <path className="tv-l tv-l1" d="M3.4 8H6" />
      <path className="tv-l tv-l2" d="M1.6 12h4" />
      <path className="tv-l tv-l3" d="M3.4 16H6" />
    </g>
    <g className="tv-dots">
      <path className="tv-d tv-d1" d="M1.15 12v.01" />
      <path className="tv-d tv-d2" d="M3.85 12v.01" />
      <path className="tv-d tv-d3" d="M6.55 12v.01" />
    </g>
    <path className="tv-body" d={body} />
    <circle className="tv-white" cx="16.2" cy="11" r="4.1" />
    <g className="tv-look">
      <circle className="tv-pupil" cx="16.2" cy="11" r="2" />
    </g>
    <g clipPath="url(#tv-eyeclip)">
      <rect className="tv-lid" x="11.7" y="6.5" width="9" height="9" />
    </g>
  </symbol>
)

/** A status light as a drawing: it takes the colours of the element with `data-s` around it. */
export const LampSymbol = () => (
  <symbol id="lamp" viewBox="0 0 12 12">
    <circle className="lamp-halo" cx="6" cy="6" r="6" />
    <circle className="lamp-ring" cx="6" cy="6" r="4.5" />
    <circle className="lamp-glass" cx="6" cy="6" r="4" />
    <path className="lamp-hatch" d="M3.6 6.6l3-3M4.2 8.1l3.9-3.9M5.4 8.7l3-3" />
    <circle className="lamp-core" cx="6" cy="6" r="1.6" />
  </symbol>
)
