/*
 * Shows the state of the data on this device in a dialog: a headline with a light, the sources and
 * waiting items, facts about server, storage and app, and a button that fetches from the bank.
 * StandOverlay waits for a stand and passes it down, so the parts below need no check for a
 * missing one. summarizeStand splits the outbox and picks the headline, Outbox lists both halves,
 * and useStandRows builds the table from the stand and the state of the installed app.
 */
import {
  Button,
  Dialog,
  DialogHead,
  Icon,
  KeyValueRows,
  Overlay,
  Row,
  StatusLight,
  useKitWords,
  useOverlay,
  useToast,
  useWords,
} from '@kavold/ui'
import type { ReactNode } from 'react'
import { useTexts } from '../blocks/format'
import { useAppInstall } from '../browser/install'
import { useShellPlace } from '../browser/place'
import { useRepository, useStand, useWorld } from '../data/react'
import type { Stand } from '../data/records/stand'
import { stampClock } from '../data/values/dates'
import { formatNumber } from '../data/values/format'
import { summarizeStand } from './stand-summary'
import { systemOverlayWords } from './system.i18n'
import './overlays.css'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-stand': undefined
  }
}

/** What this device holds, what comes from outside and what still waits. */
export function StandOverlay() {
  // Nothing is rendered until there is a stand.
  const stand = useStand()
  return (
    stand && (
      <Overlay id="ov-stand">
        <StandDialog stand={stand} />
      </Overlay>
    )
  )
}

function StandDialog({ stand }: { readonly stand: Stand }) {
  const t = useWords(systemOverlayWords)
  const kit = useKitWords()
  const { close } = useOverlay()
  // The button stays usable without a network; the returned function then answers with a toast.
  const fetchBank = useFetchBank(stand.online)
  const fetchedAt = useWorld((world) => world.account.fetchedAt)
  // The split depends on the device in use. With two items here and one elsewhere the headline is
  // standWaiting and n is 2; with none here and one elsewhere it is standWaitingPhone and n is 1.
  const { light, headline, here, elsewhere } = summarizeStand(stand, useShellPlace())
  return (
    <Dialog>
      <DialogHead title={t('standTitle')} sub={t('standSub')} />
      <div className="stand-head">
        <StatusLight s={light} size="l" />
        <div>
          <b>{t(headline, { n: headline === 'standWaiting' ? here.length : elsewhere.length })}</b>
          <p className="meta">
            {stand.online
              ? t('standLast', { time: stampClock(stand.at), bank: stampClock(fetchedAt) })
              : t('standOfflineSub')}
          </p>
        </div>
      </div>
      <Outbox stand={stand} items={[...here, ...elsewhere]} />
      <KeyValueRows rows={useStandRows(stand)} />
      <div className="actions">
        <Button kind="primary" onClick={fetchBank}>
          {t('fetchBank')}
        </Button>
        <Button kind="quiet" onClick={close}>
          {kit('close')}
        </Button>
      </div>
    </Dialog>
  )
}

/** Where data come from, then what waits to be sent. */
function Outbox({ stand, items }: { readonly stand: Stand; readonly items: Stand['outbox'] }) {
  // Sources show when they were fetched from, waiting items who queued them, when and how large
  // they are. A person the world doesn't know leaves the name empty and the row stays.
  const { t, format } = useTexts(systemOverlayWords)
  const people = useWorld((world) => world.people)
  return (
    <ul className="outbox">
      {stand.sources.map(({ id, kind, title, meta, at }) => (
        <Row
          key={id}
          as="li"
          leading={<Icon name={kind === 'bank' ? 'bank' : 'mail'} />}
          title={format.text(title)}
          meta={format.text(meta)}
          val={stampClock(at)}
        />
      ))}
      {items.map(({ id, title, by, at, bytes }) => (
        <Row
          key={id}
          as="li"
          leading={<Icon name="cloud" />}
          title={format.text(title)}
          meta={`${people.get(by)?.name ?? ''}, ${stampClock(at)}, ${t('waitsOnPhone')}`}
          val={format.megabytes(bytes)}
        />
      ))}
    </ul>
  )
}

const serverWords = { none: 'serverNone', reachable: 'serverReachable', signedIn: 'serverSignedIn' } as const
/**
 * The keys are the texts of true, false and null, since the value is put through a template string
 * before the lookup. That keeps null, for unknown, apart from false; offlineWords works the same
 * way.
 */
const persistenceWords = {
  true: 'storagePersistent',
  false: 'storageNotPersistent',
  null: 'storagePersistUnknown',
} as const
const offlineWords = { true: 'offlineReady', false: 'offlineNotYet', null: 'offlineUnknown' } as const

/**
 * Calls hooks, so it has to run on every render of StandDialog and not behind a condition.
 */
function useStandRows({ mode, server, account, devices, storage }: Stand) {
  const { t, format } = useTexts(systemOverlayWords)
  const app = useAppInstall()
  // The device in use, whose name, person and passkey date fill one row.
  const device = devices[useShellPlace()]
  const person = useWorld((world) => world.people.get(device.person)?.name)
  // Only null means unknown: a use of 0 MB is still told as a number.
  const used =
    storage.usedMb === null
      ? t('storageUsedUnknown')
      : t('storageUsed', { mb: formatNumber(storage.usedMb, format.lang, 1) })
  // Built in any case but placed in the row only when the app can be installed.
  const install = (
    <Button sm kind="quiet" icon="download" onClick={() => void app.install()}>
      {t('installApp')}
    </Button>
  )
  // Appears only together with the row for a waiting update, next to the line on what updating
  // loses.
  const update = (
    <Button sm kind="primary" onClick={app.applyUpdate}>
      {t('updateNow')}
    </Button>
  )
  // Keeps the pairs in the shape that KeyValueRows takes, for plain text as well as for elements.
  const row = (dt: string, dd: ReactNode) => ({ dt, dd })
  return [
    row(t('kvData'), t(mode === 'fixtures' ? 'kvDataSample' : 'kvDataLive')),
    row(t('kvServer'), t(serverWords[server], { name: account?.name })),
    row(
      t('kvDevice'),
      t('deviceLine', {
        device: format.text(device.name),
        person,
        since: format.date(device.passkeySince, 'numeric'),
      }),
    ),
    row(t('kvStorage'), `${t(persistenceWords[`${storage.persistent}`])}, ${used}`),
    row(
      t('kvApp'),
      <>
        {t(app.standalone ? 'appStandalone' : 'appBrowser')} {app.canInstall && install}
      </>,
    ),
    row(t('kvOffline'), t(offlineWords[`${app.offlineReady}`])),
    ...(app.updateReady
      ? [
          row(
            t('kvVersion'),
            <>
              {t('updateReadyLine')} {update}
              <p className="small muted">{t('updateLoses')}</p>
            </>,
          ),
        ]
      : []),
    row(t('kvRule'), t('ruleText')),
  ]
}

/**
 * Returns the click handler and reports each outcome it handles by toast: no network, no new lines
 * with the time of the fetch, or the number of new lines.
 */
function useFetchBank(isOnline: boolean) {
  const t = useWords(systemOverlayWords)
  const toast = useToast()
  const repository = useRepository()
  return async () => {
    // Leaves before the repository is asked, so no fetch is started without a network.
    if (!isOnline) return toast(t('standOffline'))
    const { newLines, at } = await repository.refreshBank()
    toast(newLines === 0 ? t('fetchedNone', { time: stampClock(at) }) : t('fetchedSome', { n: newLines }))
  }
}
