/*
 * Shows the dialog for a new request and runs the command that makes a job of it. What is typed
 * goes through useEdits into a store outside the component, and is dropped only once the command
 * has returned a job. The same hook supplies restore, which is handed to the command for the case
 * that it is taken back.
 */
import { Overlay, useOverlay, useWords } from '@kavold/ui'
import { DialogForm } from '../../blocks/dialog-form'
import { createKept } from '../../blocks/kept'
import { emptyFields } from '../../blocks/missing'
import { missingWords } from '../../blocks/missing.i18n'
import { Segments } from '../../blocks/segments'
import { TextField } from '../../blocks/text-field'
import { useEdits } from '../../blocks/use-edits'
import { CustomerField } from '../../customers/customer-field'
import { useRun, useWorld } from '../../data/react'
import { type JobOrigin, jobOrigins } from '../../data/records/jobs'
import { jobsWords } from './jobs.i18n'

/**
 * Adds the overlay's id to the library's own type, so that it is known where overlays are opened.
 * Undefined says that it takes no data.
 */
declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-anfrage': undefined
  }
}

interface TypedRequest {
  readonly customerId: string
  readonly title: string
  readonly origin: JobOrigin
}

/**
 * Lives at module level, so it isn't tied to one mounting of the dialog. Undefined stands for
 * nothing typed.
 */
const keptTyped = createKept<TypedRequest | undefined>(undefined)

/** Notes what a customer asked for, as a card in the first lane. */
export function NoteRequestOverlay() {
  return (
    <Overlay id="ov-anfrage">
      <RequestDialog />
    </Overlay>
  )
}

/**
 * The word for each origin, looked up for every entry of jobOrigins to label the segments.
 */
const originWords = { phone: 'originPhone', mail: 'originMail', profile: 'originProfile' } as const

function RequestDialog() {
  const t = useWords(jobsWords)
  const about = useWords(missingWords)('about')
  const { close } = useOverlay()
  const run = useRun()
  const customers = [...useWorld((world) => world.customers).values()]
  // What the form starts with: the first customer, no title, and the phone as origin. Without any
  // customers there is nobody to choose, and submit returns at once.
  const untyped: TypedRequest = { customerId: customers[0]?.id ?? '', title: '', origin: 'phone' }
  const { edited, change, field, drop, restore } = useEdits(untyped, keptTyped)
  const { title, origin } = edited
  // The chosen one may be gone, as after an undo.
  const customer = customers.find(({ id }) => id === edited.customerId) ?? customers[0]
  // Keyed by the words the reader sees. The customer found above is tested, not the typed id, so
  // an id that is gone doesn't count as missing while another customer stands in.
  const missing = emptyFields({ [t('fieldCustomer')]: customer?.name ?? '', [about]: title })

  // The resolved customer's id overrides the typed one, so the job goes to the customer that the
  // form shows.
  const submit = async () => {
    if (!customer) return
    const job = await run(({ commands }) => commands.jobs.noteRequest({ ...edited, customerId: customer.id }), {
      say: t('reqSaid', { customer: customer.name }),
      takenBack: restore,
    })
    // Without a job the dialog stays open and keeps what was typed.
    if (!job) return
    drop()
    close()
  }
  return (
    <DialogForm
      title={t('reqTitle')}
      sub={t('reqSub')}
      submit={t('reqCreate')}
      cancel={t('cancel')}
      missing={missing}
      onSubmit={submit}
    >
      <CustomerField
        autoFocus
        label={t('fieldCustomer')}
        customers={customers}
        chosen={customer?.id ?? ''}
        onChoose={(chosen) => change({ customerId: chosen })}
      />
      <TextField label={t('fieldTitle')} id="request-title" required autoComplete="off" {...field('title')} />
      <div className="choice">
        <span className="lab" aria-hidden="true">
          {t('fieldOrigin')}
        </span>
        <Segments
          label={t('originLabel')}
          options={jobOrigins.map((value) => ({ value, text: t(originWords[value]) }))}
          chosen={origin}
          onChoose={(chosen) => change({ origin: chosen })}
        />
      </div>
    </DialogForm>
  )
}
