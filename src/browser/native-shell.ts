/** Whether the native phone shell's bridge is there. It puts itself on the page before the app starts. */
export const isNativeShell = (): boolean => {
  const bridge: unknown = Reflect.get(globalThis, 'Capacitor')
  if (typeof bridge !== 'object' || bridge === null || !('isNativePlatform' in bridge)) return false
  return typeof bridge.isNativePlatform === 'function' && bridge.isNativePlatform() === true
}
