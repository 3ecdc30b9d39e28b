import type { Path } from '@kavold/ui/core'

/** The screen to which something leads, with a record or a tab selected. */
export interface Target {
  readonly to: Path
  readonly search?: { readonly id: string } | { readonly tab: string }
}
