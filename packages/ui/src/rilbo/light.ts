/** The status lights. Each has its own glyph, so that they differ without colour too. */
export const lights = ['ok', 'wait', 'stop', 'sign', 'unk', 'none', 'sug'] as const
export type Light = (typeof lights)[number]
