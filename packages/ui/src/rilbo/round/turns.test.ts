/*
 * Checks that work on one item runs strictly in turn while other items go ahead, and what a take
 * gives when its work fails.
 */
import { expect, test } from 'vitest'
import { Turns } from './turns'

test('an undo waits for its answer, and is told when there is nothing to take back', async () => {
  const turns = new Turns()
  const done: string[] = []
  let finish = () => {}
  const saving = new Promise<void>((resolve) => {
    finish = resolve
  })
  turns.take(0, async () => {
    await saving
    done.push('answer')
  })
  const undo = turns.take(0, (answered) => done.push(`undo ${answered}`))
  await turns.take(1, () => done.push('another item'))
  finish()
  await undo
  expect(done).toEqual(['another item', 'answer', 'undo true'])

  const refused = turns.take(2, () => Promise.reject(new Error('refused')))
  // This second take becomes the latest work for item 2, so the first gives false despite its
  // failure, and this one gives false because its own work succeeded.
  const late = turns.take(2, (answered) => done.push(`undo ${answered}`))
  expect(await Promise.all([refused, late])).toEqual([false, false])
  expect(done.at(-1)).toBe('undo false')
})

test('a failure counts while nothing else has begun for the item', async () => {
  expect(await new Turns().take(0, () => Promise.reject(new Error('refused')))).toBe(true)
})
