/** The screens' addresses. The app declares its own `path` here, so that a slip in one doesn't compile. */
// biome-ignore lint/suspicious/noEmptyInterface: the app fills it
export interface AppAddresses {}

/** The address of a screen, without a query. */
export type Path = AppAddresses extends { readonly path: infer Known extends string } ? Known : `/${string}`

/** An address inside the app. */
export type Address = '/' | Path | `${Path}?${string}`

/** What each overlay is opened with; `undefined` for one that needs nothing. Whoever writes an overlay declares it here. */
// biome-ignore lint/suspicious/noEmptyInterface: whoever writes an overlay fills it
export interface AppOverlays {}

export type OverlayId = keyof AppOverlays

/** An overlay's id, and its payload if it takes one. */
export type OverlayOpening = {
  [Id in OverlayId]: undefined extends AppOverlays[Id]
    ? [id: Id, payload?: Exclude<AppOverlays[Id], undefined>]
    : [id: Id, payload: AppOverlays[Id]]
}[OverlayId]
