/*
 * Draws the table of connections, one row for each entry in the world, with its directions, state
 * and possible button. Each row first gets its actions from useConnectionActions, then passes them
 * with the world and the formatters to connectionRowFacts, and places the texts that come back. A
 * click runs a command with the connection's id. The table keeps no copy of the state, so a change
 * shows once a new world is passed in.
 */
import { Board, BoardHead, Button, GridWrap, Icon, type IconName, LightLabel, ProductMark, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import { type Connection, type ConnectionKind, consentEnd } from '../../data/records/connections'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { invitationOffer } from '../../data/views/connections/connections'
import { connectionIcons, connectionRowFacts } from './connection-row'
import { connectionWords } from './connections.i18n'

/** Every connection with what comes in, what goes out, and what never flows. */
export function ConnectionsBoard({ world }: { readonly world: World }) {
  const t = useWords(connectionWords)
  // Spread into an array because the head needs the count and the body needs map. The rows keep
  // the order in which the world yields them; nothing is sorted here.
  const connections = [...world.connections.values()]
  return (
    <Board rows>
      <BoardHead title={t('title')} sub={t('boardSub')} no={connections.length} />
      <GridWrap>
        <table className="ledger flows" aria-label={t('tableLabel')}>
          <thead>
            <tr>
              <th scope="col">{t('colConnection')}</th>
              <Direction icon="download">{t('colIn')}</Direction>
              <Direction icon="upload">{t('colOut')}</Direction>
              <Direction icon="lock">{t('colNever')}</Direction>
              <th scope="col">{t('colState')}</th>
            </tr>
          </thead>
          <tbody>
            {connections.map((connection) => (
              <ConnectionRow key={connection.id} connection={connection} world={world} />
            ))}
          </tbody>
        </table>
      </GridWrap>
    </Board>
  )
}

/**
 * A column head with an icon, for the columns that tell of a flow. The word stands beside the
 * icon, so the meaning does not hang on the picture alone.
 */
const Direction = ({ icon, children }: { readonly icon: IconName; readonly children: string }) => (
  <th scope="col">
    <Icon name={icon} size="s" />
    {children}
  </th>
)

interface ConnectionRowProps {
  readonly connection: Connection
  readonly world: World
}

/**
 * A component of its own because it calls hooks for each connection, which React does not allow
 * inside the loop of the board.
 */
function ConnectionRow({ connection, world }: ConnectionRowProps) {
  const { t, format } = useTexts(connectionWords)
  const actions = useConnectionActions(connection, world)
  // The spread brings accept and renew, which complete the source that connectionRowFacts expects.
  // Every row passes both; the kind decides whether one of them returns as an action.
  const { title, sub, incoming, outgoing, never, idle, light, small, action } = connectionRowFacts({
    world,
    connection,
    t,
    format,
    ...actions,
  })
  // The cells repeat their column title in data-col. Only the text of the idle direction is muted,
  // so “nothing” steps back while the other side stays readable. The label of the light comes from
  // the state, even where the kind has changed the light itself: an expiring bank still reads
  // “connected” beside a waiting light.
  return (
    <tr>
      <td>
        <ConnectionName kind={connection.kind} title={title} sub={sub} />
      </td>
      <td data-col={t('colIn')}>{idle === 'incoming' ? <span className="muted">{incoming}</span> : incoming}</td>
      <td data-col={t('colOut')}>{idle === 'outgoing' ? <span className="muted">{outgoing}</span> : outgoing}</td>
      <td data-col={t('colNever')}>{never}</td>
      <td>
        <LightLabel s={light}>{t(`state_${connection.state}`)}</LightLabel>
        {small && <small>{small}</small>}
        {action && (
          <Button sm aria-label={action.name} onClick={action.run}>
            {action.label}
          </Button>
        )}
      </td>
    </tr>
  )
}

interface ConnectionNameProps {
  readonly kind: ConnectionKind
  readonly title: string
  readonly sub: string
}

/**
 * The check for zarp and kolv is also what makes the icon lookup compile: connectionIcons has no
 * entry for them. A new kind needs either an icon there or a place in this condition.
 */
const ConnectionName = ({ kind, title, sub }: ConnectionNameProps) => (
  <div className="conn">
    {kind === 'zarp' || kind === 'kolv' ? (
      <ProductMark product={kind} symbol={kind} />
    ) : (
      <Icon name={connectionIcons[kind]} />
    )}
    <b>{title}</b>
    <span className="meta">{sub}</span>
  </div>
)

/**
 * Builds both actions for any connection without asking whether they apply; that choice is made in
 * the facts of the row. Nothing runs until a button calls one of them.
 */
function useConnectionActions(connection: Connection, world: World) {
  const { t, format } = useTexts(connectionWords)
  const run = useRun()
  // Looked up while drawing, so the message after accepting can still name the offer as it stood
  // before the command changed anything. With an offer, its fields fill {number} and {customer};
  // without one the plain sentence is used.
  const offer = invitationOffer(world, connection)
  return {
    accept: () =>
      run(({ commands }) => commands.connections.accept(connection.id), {
        say: offer ? t('acceptSaid', offer) : t('acceptSaidPlain'),
      }),
    // The end named in the message is worked out here with consentEnd from the day of the world's
    // now, not read back from the result of the command. It has to follow the same rule as the
    // command, or the message and the bank row would show different dates.
    renew: () =>
      run(({ commands }) => commands.connections.renew(connection.id), {
        say: t('renewSaid', { date: format.dated(consentEnd(stampDate(world.now)), world.now) }),
      }),
  }
}
