import type { DocHandle } from './sheet/use-doc'

/** The text of a letter about an invoice. Of a partly paid one it also names what is open, as `{rest}`. */
export const namingTheRest = ({ t }: DocHandle, template: string, isPartPaid: boolean): string =>
  isPartPaid ? template.replace('{gross}', t('grossAndRest')) : template
