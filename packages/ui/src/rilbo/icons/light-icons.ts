import type { Light } from '../light'
import type { IconName } from './drawings'

/** The glyph of each status light, which the outdoors theme shows in place of the coloured lamp. */
export const lightIcons = {
  ok: 'check',
  wait: 'bell',
  stop: 'alert',
  sign: 'pen',
  unk: 'question',
  none: 'dash',
  sug: 'spark',
} as const satisfies Record<Light, IconName>
