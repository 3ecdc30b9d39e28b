import type { DataSource, OutboxItem, PhotoRecord, SignIns } from '../records/stand'
import { text3 } from '../values/text3'
import { names } from './names'

const photoTitle = text3('Beleg-Foto vom Telefon', 'Receipt photo from the phone', 'Telefondan fiş fotoğrafı')

/** A queued photo as an item of the outbox; `local` while it lies in this device's photo store. */
export const outboxItemOf = ({ id, by, at, bytes }: PhotoRecord, local = true): OutboxItem => ({
  id,
  kind: 'receipt-photo',
  title: photoTitle,
  by,
  at,
  bytes,
  device: 'phone',
  state: 'waiting',
  ...(local && { local }),
})

/** Ids sort by the moment at which the photo was taken. */
export const newPhotoId = (): string => `ph-${Date.now().toString(36)}${Math.random().toString(36).slice(2, 7)}`

export const sampleOutbox: readonly OutboxItem[] = [
  {
    id: 'ob-1',
    kind: 'receipt-photo',
    title: photoTitle,
    by: 'p-jb',
    at: '2026-10-05T08:20',
    bytes: 1_800_000,
    device: 'phone',
    state: 'waiting',
  },
]

export const sampleSources: readonly DataSource[] = [
  {
    id: 'src-bank',
    kind: 'bank',
    title: text3('Geschäftskonto, nur lesend', 'Business account, read only', 'İşletme hesabı, salt okunur'),
    meta: text3(
      'Abruf 09:05, 2 neue Zeilen seit Freitag',
      'Fetched 09:05, 2 new lines since Friday',
      'Çekildi 09:05, Cumadan beri 2 yeni satır',
    ),
    at: '2026-10-05T09:05',
  },
  {
    id: 'src-mail',
    kind: 'mail',
    title: text3('Belege per E-Mail', 'Receipts by email', 'E-postayla gelen belgeler'),
    meta: text3(
      `1 neuer Beleg von ${names.mobileProvider}, gelesen`,
      `1 new receipt from ${names.mobileProvider}, read`,
      `${names.mobileProvider}’den 1 yeni belge, okundu`,
    ),
    at: '2026-10-05T08:44',
  },
]

export const sampleSignIns: SignIns = {
  office: {
    name: text3('Rechner im Parvi', 'Office computer', 'Ofisteki bilgisayar'),
    person: 'p-ea',
    passkeySince: '2026-02-14',
    signedInAt: '2026-10-05T08:41',
  },
  phone: {
    name: text3('Telefon', 'Phone', 'Telefon'),
    person: 'p-ea',
    passkeySince: '2026-02-14',
    signedInAt: '2026-10-05T08:12',
  },
}

/** The notices that were read before the start. */
export const sampleReadHints: readonly string[] = ['offerConfirmed:an-0030', 'receiptByMail:rc-funk']

/** The colleagues who are here beside the owner. */
export const samplePresent: readonly string[] = ['p-rv', 'p-jb']
