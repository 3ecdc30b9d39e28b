/*
 * Provides one sample connection per kind, each in a state of its own or sharing connected, with
 * the dates that state needs.
 */
import type { Connection } from '../records/connections'
import { names } from './names'

/**
 * An open invitation carries its sender and offer instead of since; the connection that is off has
 * neither. The cn-bank dates must agree with sampleAccount.
 */
export const sampleConnections: readonly Connection[] = [
  { id: 'cn-bank', kind: 'bank', state: 'connected', since: '2026-02-14', lastAt: '2026-10-05T09:05' },
  { id: 'cn-adviser', kind: 'adviser', state: 'accepted', since: '2026-01-12' },
  { id: 'cn-mail', kind: 'mail', state: 'running', since: '2026-02-14', lastAt: '2026-10-05T08:44' },
  {
    id: 'cn-calendar',
    kind: 'calendar',
    state: 'subscribed',
    since: '2026-03-02',
    lastAt: '2026-10-05T09:10',
    people: 2,
  },
  { id: 'cn-zarp', kind: 'zarp', state: 'connected', since: '2026-09-14', lastAt: '2026-10-02T15:02' },
  {
    id: 'cn-kolv',
    kind: 'kolv',
    state: 'invitation',
    invitation: { from: names.estate, on: '2026-10-02', offerId: 'an-0032' },
  },
  { id: 'cn-contacts', kind: 'contacts', state: 'off' },
]
