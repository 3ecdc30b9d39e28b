/*
 * Builds the column beside the stage: the people in the call, the board of agreed points and the
 * means to add to and send them. Points are read from the shared protocol and changed only through
 * its functions. The board also carries a row on the state of the offer or invoice, which is read
 * from the records and can't be changed here.
 */
import {
  Board,
  BoardHead,
  BoardMore,
  BoardRows,
  CallTile,
  CallTiles,
  IconButton,
  keepingFocus,
  Row,
  useWords,
} from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { leaveRow } from '../../browser/leave-row'
import { usePerson } from '../../data/react'
import { stampDate } from '../../data/values/dates'
import { invoiceStatus } from '../../data/views/invoices/invoices'
import { isWithClient } from '../../data/views/offers/offers'
import type { CallDocument } from '../../data/views/threads/calls'
import { memberInitials, memberName } from '../../data/views/threads/threads'
import { threadGuests } from '../../threads/thread-facts'
import type { CallProps } from './call-stage'
import type { Protocol } from './protocol'
import { NotePoint, SendProtocol } from './protocol-actions'
import { callWords } from './ruf.i18n'

/** Who is in the call, what they agreed, and the way in which it is sent. */
export function CallSide(props: CallProps & { readonly protocol: Protocol }) {
  const t = useWords(callWords)
  const { world, thread, document, protocol } = props
  // Only the first guest of the thread is used. Without one the name is empty, which DocumentState
  // then passes into the row about the awaited confirmation.
  const [guest] = threadGuests(world, thread)
  const guestName = guest ? memberName(world, guest) : ''
  // The count in the head and the hint for an empty board go by the points alone, so the hint can
  // appear beneath a row about the document.
  return (
    <div className="call-side">
      <People {...props} />
      <Board rows>
        <BoardHead title={t('protoTitle')} sub={t('protoSub')} no={protocol.points.length} />
        <BoardRows>
          <Points protocol={protocol} />
          {document && <DocumentState world={world} document={document} guestName={guestName} />}
        </BoardRows>
        {protocol.points.length === 0 && <BoardMore>{t('protoNone')}</BoardMore>}
      </Board>
      <NotePoint threadId={thread.id} onNote={protocol.note} />
      <SendProtocol world={world} thread={thread} protocol={protocol} />
      <p className="meta">{t('callNote')}</p>
      <p className="meta">{t('probeNote')}</p>
    </div>
  )
}

/**
 * Only the user's own tile follows the switches: initials while the camera is on, a text while it
 * is off. The guest's tile is fixed to absent and muted, whatever the switches say. Both people
 * may be missing, hence the optional reads.
 */
function People({ world, thread, switches: { isOn } }: CallProps) {
  const { t, format } = useTexts(callWords)
  const me = world.people.get(usePerson())
  const [guest] = threadGuests(world, thread)
  return (
    <CallTiles label={t('tilesLabel')}>
      <CallTile
        cam={!isOn('camera')}
        view={isOn('camera') ? me?.initials : t('cameraOff')}
        name={me?.name}
        small={t('me', { title: me && format.text(me.title) })}
        icon={isOn('muted') ? 'mic-off' : 'mic'}
      />
      <CallTile
        view={guest && memberInitials(world, guest)}
        name={guest && memberName(world, guest)}
        small={t('guestAbsent')}
        icon="mic-off"
      />
    </CallTiles>
  )
}

function Points({ protocol: { points, remove } }: { readonly protocol: Protocol }) {
  const { t, format } = useTexts(callWords)
  return points.map(({ id, text, at }) => (
    <Row key={id} s="ok" title={text} meta={t('pointMeta', { time: format.time(at) })} state={t('pointState')}>
      <IconButton
        icon="x"
        label={t('pointRemove', { text })}
        onClick={keepingFocus(({ currentTarget }) => {
          // Must run before remove: it needs the row while the button still sits in it, and
          // removing the point takes that row off the board.
          leaveRow(currentTarget.parentElement)
          remove(id)
        })}
      />
    </Row>
  ))
}

interface DocumentStateProps extends Pick<CallProps, 'world'> {
  readonly document: CallDocument
  readonly guestName: string
}

/** What no call can settle: the client's stamp and the money on the account. */
function DocumentState({ world, document, guestName }: DocumentStateProps) {
  const { t, format } = useTexts(callWords)
  // The day comes from world.now and not from the system clock, so the states below agree with the
  // rest of the world's data.
  const today = stampDate(world.now)
  if (document.kind === 'invoice') {
    // Cancellation is read from the stored state and handled first. Whether the invoice is paid is
    // then worked out by invoiceStatus for today, and if no payment is recorded on a paid invoice,
    // today stands in as its date.
    const { paid, state } = document.invoice
    // Nobody pays an invoice that was taken back.
    if (state === 'cancelled') return null
    return invoiceStatus(document.invoice, today) === 'paid' ? (
      <Row
        s="ok"
        title={t('payTitle')}
        meta={t('paidMeta', { date: format.date(paid?.on ?? today) })}
        state={t('paidState')}
      />
    ) : (
      <Row s="unk" title={t('payTitle')} meta={t('payMeta')} state={t('payState')} />
    )
  }
  // A confirmation settles the matter and is tested first, so a confirmed offer shows who
  // confirmed it and when, even if it would also count as being with the client.
  const { confirmation } = document.offer
  if (confirmation) {
    const stamped = { name: confirmation.by, date: format.date(stampDate(confirmation.at)) }
    return <Row s="sign" title={t('confirmTitle')} meta={t('confirmedMeta', stamped)} state={t('confirmedState')} />
  }
  // An unconfirmed offer gets a waiting row only while it is with the client today; in any other
  // state the board shows no row for it.
  return isWithClient(document.offer, today) ? (
    <Row
      s="wait"
      rings
      title={t('confirmTitle')}
      meta={t('confirmMeta', { name: guestName })}
      state={t('confirmState')}
    />
  ) : null
}
