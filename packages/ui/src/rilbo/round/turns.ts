async function succeeds(work: () => unknown): Promise<boolean> {
  try {
    await work()
    return true
  } catch {
    return false
  }
}

/** Work on each item in the order in which it was asked for: an undo waits for the answer that it takes back. */
export class Turns {
  readonly #last = new Map<number, Promise<boolean>>()

  /**
   * Starts the work, at once if nothing is under way for the item. It is told whether the work before it succeeded.
   * Gives whether it failed with nothing else begun since.
   */
  async take(item: number, work: (beforeSucceeded: boolean) => unknown): Promise<boolean> {
    const before = this.#last.get(item)
    const mine = succeeds(async () => work(before ? await before : true))
    this.#last.set(item, mine)
    return !(await mine) && this.#last.get(item) === mine
  }
}
