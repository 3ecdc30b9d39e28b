import { Overlay, useOverlay, useWords } from '@kavold/ui'
import { type FormEvent, useState } from 'react'
import { DialogForm } from '../../blocks/dialog-form'
import { Segments } from '../../blocks/segments'
import { CustomerField } from '../../customers/customer-field'
import { useRun, useWorld } from '../../data/react'
import { type JobOrigin, jobOrigins } from '../../data/records/jobs'
import { tidy } from '../../data/values/tidy'
import { jobsWords } from './jobs.i18n'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-anfrage': undefined
  }
}

/** Notes what a customer asked for, as a card in the first lane. */
export function NoteRequestOverlay() {
  return (
    <Overlay id="ov-anfrage">
      <RequestDialog />
    </Overlay>
  )
}

const originWords = { phone: 'originPhone', mail: 'originMail', profile: 'originProfile' } as const

function RequestDialog() {
  const t = useWords(jobsWords)
  const { close } = useOverlay()
  const run = useRun()
  const customers = [...useWorld((world) => world.customers).values()]
  const [customerId, setCustomerId] = useState(customers[0]?.id ?? '')
  const [title, setTitle] = useState('')
  const [origin, setOrigin] = useState<JobOrigin>('phone')
  const customer = customers.find(({ id }) => id === customerId)
  const isReady = customer !== undefined && tidy(title) !== ''

  const submit = async (event: FormEvent) => {
    event.preventDefault()
    if (!isReady) return
    const job = await run(({ commands }) => commands.jobs.noteRequest({ customerId, title, origin }), {
      say: t('reqSaid', { customer: customer.name }),
    })
    if (job) close()
  }
  return (
    <DialogForm
      title={t('reqTitle')}
      sub={t('reqSub')}
      submit={t('reqCreate')}
      cancel={t('cancel')}
      disabled={!isReady}
      onSubmit={submit}
    >
      <CustomerField
        autoFocus
        label={t('fieldCustomer')}
        customers={customers}
        chosen={customerId}
        onChoose={setCustomerId}
      />
      <label htmlFor="request-title">
        {t('fieldTitle')}
        <input id="request-title" autoComplete="off" value={title} onChange={(event) => setTitle(event.target.value)} />
      </label>
      <div className="choice">
        <span className="lab" aria-hidden="true">
          {t('fieldOrigin')}
        </span>
        <Segments
          label={t('originLabel')}
          options={jobOrigins.map((value) => ({ value, text: t(originWords[value]) }))}
          chosen={origin}
          onChoose={setOrigin}
        />
      </div>
    </DialogForm>
  )
}
