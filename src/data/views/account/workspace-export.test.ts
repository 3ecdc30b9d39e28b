/*
 * Checks the export as text and as parsed JSON, because the order of its members and its layout
 * count as well as its values.
 */
import { expect, test } from 'vitest'
import { smallWorld } from '../../store/testing'
import { paper } from '../testing-records'
import { exportFileName, writeWorkspaceExport } from './workspace-export'

test('the export reads back as the workspace, with its members in their order', () => {
  // `pp-b` goes in ahead of `pp-a`, so a list sorted by id would fail here. Its null date must
  // also survive as null.
  const world = smallWorld({
    workspace: { exportedAt: '2026-10-05T09:00' },
    papers: [paper({ id: 'pp-b', validUntil: null }), paper()],
  })
  const text = writeWorkspaceExport(world, true)
  const read = JSON.parse(text)

  expect(Object.keys(read).join(' ')).toBe(
    'format version exportedAt sample note workspace people customers priceBook offers invoices receipts bank jobs months papers threads profile',
  )
  expect(read).toMatchObject({
    format: 'kavold-parvi-export',
    version: 1,
    exportedAt: '2026-10-05T09:00',
    sample: true,
    workspace: { exportedAt: '2026-10-05T09:00' },
    customers: [],
    papers: [{ id: 'pp-b', validUntil: null }, { id: 'pp-a' }],
  })
  expect(text).toMatch(/^\{\n {2}"format": "kavold-parvi-export",\n/)
  expect(exportFileName(world)).toBe('kavold-parvi-export-2026-10-05.json')

  const stored = writeWorkspaceExport(world, false).split('\n')
  // Only the lines of `sample` and `note` may differ between the two kinds of export; everything
  // else is the same text.
  expect(text.split('\n').filter((line, at) => line !== stored[at])).toHaveLength(2)
})
