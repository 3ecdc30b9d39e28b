/*
 * Shows what a person's phone still holds until the network takes it, and what is known of the
 * phone's storage. The stand read from the data layer drives everything: while it is missing a
 * placeholder appears, then its waiting items and device facts. The connection state selects the
 * title and the notices. An id in the address can select another person's phone, whose owner is
 * then named. An item can be discarded if it is local.
 */
import {
  Board,
  BoardHead,
  BoardRows,
  Button,
  Icon,
  type IconName,
  KeyValueRows,
  Notice,
  PlateNote,
  Row,
  Slot,
  useToast,
} from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useSearchId } from '../../browser/selection'
import { usePerson, useRepository, useStand, useWorld } from '../../data/react'
import type { OutboxItem, Stand } from '../../data/records/stand'
import { formatNumber } from '../../data/values/format'
import { waitingItems } from '../../data/views/outbox'
import { FieldShell } from '../../shell/field-shell'
import { offlineScreenWords } from './offline.i18n'

/** What waits on the phone for the network. */
export default function Offline() {
  const { t, format } = useTexts(offlineScreenWords)
  const world = useWorld()
  const stand = useStand()
  const me = usePerson()
  const shown = useSearchId(me)
  // Stays undefined for the user's own phone, so the line naming the owner appears only for
  // somebody else's, and only if that id is found among the people.
  const owner = shown === me ? undefined : world.people.get(shown)
  const items = waitingItems(stand, 'phone', shown)
  // Compared with false on purpose: while the stand is still being read this is not offline, so no
  // offline notice flashes up before the real state is known.
  const offline = stand?.online === false
  return (
    <FieldShell
      appbar={{
        title: t(offline ? 'title' : 'titleOnline'),
        sub: offline && stand.offlineSince !== undefined && t('since', { time: format.time(stand.offlineSince) }),
      }}
    >
      {offline && (
        <Notice s="none" quiet title={t('noticeTitle')}>
          <p>{t('noticeText')}</p>
        </Notice>
      )}
      {stand?.online && items.length > 0 && <p className="small muted">{t('onlineNote')}</p>}
      {owner && <p className="small">{t('phoneOf', { name: owner.name })}</p>}
      {stand ? (
        <WaitingBoard items={items} />
      ) : (
        <Slot bar>
          <p>{t('reading')}</p>
        </Slot>
      )}
      <PlateNote>{t('plateNote')}</PlateNote>
      {stand && <DeviceFacts stand={stand} />}
    </FieldShell>
  )
}

/**
 * Gives an icon and a text for each kind of waiting item. The type check demands an entry for
 * every kind, so a new one fails to compile until it is added here, and the text must be a key of
 * the English words.
 */
const kinds = {
  'receipt-photo': { icon: 'receipt', meta: 'receiptMeta' },
  confirmation: { icon: 'pen', meta: 'confirmationMeta' },
  message: { icon: 'chat', meta: 'messageMeta' },
} as const satisfies Record<OutboxItem['kind'], { icon: IconName; meta: keyof (typeof offlineScreenWords)['en'] }>

function WaitingBoard({ items }: { readonly items: readonly OutboxItem[] }) {
  const { t, format } = useTexts(offlineScreenWords)
  const toast = useToast()
  const repository = useRepository()
  // Must stay below the hooks, since the list can become empty between two renders.
  if (items.length === 0) return <p className="small muted">{t('nothing')}</p>

  // Sizes below a million bytes are shown in steps of a thousand, with a floor of 1 so that a tiny
  // item never reads as zero: 300 bytes give 1, 482,300 give 482. From a million on there is one
  // decimal place, so 2,300,000 bytes give 2.3.
  const size = (bytes: number) =>
    bytes < 1_000_000
      ? t('kb', { n: Math.max(1, Math.round(bytes / 1000)) })
      : t('mb', { n: formatNumber(bytes / 1_000_000, format.lang, 1) })
  // Has three outcomes: a truthy answer confirms the discard, a falsy one says nothing, and a
  // thrown error tells the user that the item was not discarded. The error is caught here because
  // the click handler doesn't wait for the promise.
  const discard = async (id: string) => {
    try {
      // The await must stay inside the try block; without it a rejected promise would slip past
      // the catch.
      if (await repository.discardQueued(id)) toast(t('discarded'))
    } catch {
      toast(t('notDiscarded'))
    }
  }
  return (
    <Board>
      <BoardHead title={t('boardTitle')} no={items.length} />
      <BoardRows>
        {items.map((item) => {
          const title = format.text(item.title)
          const time = format.time(item.at)
          return (
            <Row
              key={item.id}
              leading={<Icon name={kinds[item.kind].icon} />}
              title={title}
              meta={t(kinds[item.kind].meta, { time })}
              val={size(item.bytes)}
              actions={
                item.local && (
                  <Button
                    kind="quiet"
                    sm
                    aria-label={t('discardLabel', { title, time })}
                    onClick={() => discard(item.id)}
                  >
                    {t('discard')}
                  </Button>
                )
              }
            />
          )
        })}
      </BoardRows>
    </Board>
  )
}

/** What the browser says of this phone's storage. */
function DeviceFacts({ stand: { storage, at } }: { readonly stand: Stand }) {
  const { t, format } = useTexts(offlineScreenWords)
  // Null means unknown for both values and has its own text. Testing usedMb against null keeps a
  // usage of 0 visible as a figure, where a plain truth test would hide it.
  const { persistent, usedMb } = storage
  return (
    <KeyValueRows
      rows={[
        {
          dt: t('kvStorage'),
          dd: t(persistent === null ? 'storageUnknown' : persistent ? 'storagePersistent' : 'storageNot'),
        },
        usedMb === null
          ? { dt: t('kvUsed'), dd: t('usedUnknown') }
          : { dt: t('kvUsed'), dd: t('usedValue', { mb: formatNumber(usedMb, format.lang, 1) }) },
        { dt: t('kvLast'), dd: t('lastValue', { time: format.time(at) }) },
      ]}
    />
  )
}
