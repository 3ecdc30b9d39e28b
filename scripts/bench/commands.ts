/*
 * Times two commands on worlds with 1, 10 and 100 copies of each growing record, and prints the
 * median beside the first run. Each time covers the command and then every view in `startViews`,
 * computed from the store's current world. Both commands of a factor share one store, so the
 * second starts from what the first left there.
 */
import { setOfferFollowUp } from '../../src/data/rules/offers'
import { sendReminders } from '../../src/data/rules/reminders'
import { sampleWorld } from '../../src/data/sample'
import { WorldStore } from '../../src/data/store/world-store'
import { businessOverview } from '../../src/data/views/day/business'
import { navCounts } from '../../src/data/views/day/nav-counts'
import { offersWaitingOnCustomers, ringingRows } from '../../src/data/views/day/start-board'
import { deriveHints } from '../../src/data/views/hints/hints'
import { openMessages } from '../../src/data/views/tuvi/messages'
import { grownWorld } from './grown-world'

/** All that the start screen and its shell ask of a World. */
const startViews = [navCounts, businessOverview, ringingRows, offersWaitingOnCustomers, openMessages, deriveHints]

/**
 * Sorts a copy, because `cold` later reads the first run from the same array. Of 31 times it gives
 * the sixteenth, of none 0.
 */
const median = (times: readonly number[]): number => times.toSorted((a, b) => a - b)[times.length >> 1] ?? 0

export function benchCommands(): void {
  for (const factor of [1, 10, 100]) {
    const store = new WorldStore(grownWorld(sampleWorld(), () => factor))
    const commands = {
      'follow an offer': (on: boolean) =>
        store.transact('offer.followUp', 'p-ea', (ctx) => setOfferFollowUp(ctx, 'an-0031', on)),
      'send a reminder': () =>
        store.transact('invoice.sendReminders', 'p-ea', (ctx) => sendReminders(ctx, 'p-ea', ['inv-0139'])).undo(),
    }
    for (const [name, command] of Object.entries(commands)) {
      const times = Array.from({ length: 31 }, (_, round) => {
        const start = performance.now()
        // Even rounds switch the follow-up on and odd ones off; the reminder ignores the argument
        // and undoes itself within the measured time.
        command(round % 2 === 0)
        for (const view of startViews) view(store.get())
        return performance.now() - start
      })
      const cold = times[0] ?? 0
      console.log(
        `${factor} x the sample, ${name}: ${median(times).toFixed(1)} ms (the first time ${cold.toFixed(1)} ms)`,
      )
    }
  }
}
