import { Overlay, useOverlay, useWords } from '@kavold/ui'
import { type FormEvent, useState } from 'react'
import { DialogForm } from '../blocks/dialog-form'
import { useGo } from '../browser/links'
import { CustomerField } from '../customers/customer-field'
import { useRun, useWorld } from '../data/react'
import { text3Same } from '../data/values/text3'
import { tidy } from '../data/values/tidy'
import { offersWords } from './offers.i18n'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-new-offer': undefined
  }
}

/** Asks whom a new offer is for, and opens the draft. `proposed` is the customer that is chosen at first. */
export function NewOfferOverlay({ proposed }: { readonly proposed?: string | undefined }) {
  const t = useWords(offersWords)
  const { close } = useOverlay()
  const run = useRun()
  const go = useGo()
  const all = useWorld((world) => world.customers)
  // Kept here, outside the overlay, so that the choice outlives its closing.
  const [customer, setCustomer] = useState(() => proposed ?? all.keys().next().value ?? '')

  const create = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault()
    const typed = tidy(String(new FormData(event.currentTarget).get('title')))
    const title = typed === '' ? {} : { title: text3Same(typed) }
    const offer = await run(({ commands }) => commands.offers.createDraft(customer, title))
    if (!offer) return
    close()
    go({ to: '/angebot', search: { id: offer.id } })
  }
  return (
    <Overlay id="ov-new-offer">
      <DialogForm
        title={t('createTitle')}
        sub={t('createSub')}
        submit={t('createAction')}
        cancel={t('cancel')}
        onSubmit={create}
      >
        <CustomerField
          autoFocus
          label={t('filter')}
          customers={[...all.values()]}
          chosen={customer}
          onChoose={setCustomer}
        />
        <label>
          {t('createFor')}
          <input type="text" name="title" placeholder={t('createForExample')} autoComplete="off" />
        </label>
      </DialogForm>
    </Overlay>
  )
}
