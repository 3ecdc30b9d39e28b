/** What the browser says of its storage. Each answer that can't be had is null. */
export interface DeviceStorage {
  persisted(): Promise<boolean | null>
  usedBytes(): Promise<number | null>
  /** Asks the browser to keep this site's storage. */
  persist(): Promise<boolean | null>
}

export const noDeviceStorage = (): DeviceStorage => ({
  persisted: async () => null,
  usedBytes: async () => null,
  persist: async () => null,
})

const orNull = async <T>(ask: () => Promise<T>): Promise<T | null> => {
  try {
    return await ask()
  } catch {
    return null
  }
}

/** Where the manager or one of its operations is missing, asking fails, which answers null. */
export const browserStorage = (): DeviceStorage => ({
  persisted: () => orNull(() => navigator.storage.persisted()),
  usedBytes: () => orNull(async () => (await navigator.storage.estimate()).usage ?? null),
  persist: () => orNull(() => navigator.storage.persist()),
})
