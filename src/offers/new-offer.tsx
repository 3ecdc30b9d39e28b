/*
 * Lets the user pick a customer and type an optional title, then has a draft offer created and
 * goes to its page. The defaults come from the world, and `useEdits` lays the typed values over
 * them, with a store from outside the component. The order on submit matters: the command runs
 * first, and only a returned offer leads to dropping the input, closing the overlay and
 * navigating.
 */
import { Overlay, useOverlay, useWords } from '@kavold/ui'
import { DialogForm } from '../blocks/dialog-form'
import { createKept } from '../blocks/kept'
import { emptyFields } from '../blocks/missing'
import { TextField } from '../blocks/text-field'
import { useEdits } from '../blocks/use-edits'
import { useGo } from '../browser/links'
import { CustomerField } from '../customers/customer-field'
import { useRun, useWorld } from '../data/react'
import { text3Same } from '../data/values/text3'
import { tidy } from '../data/values/tidy'
import { offersNewestFirst } from '../data/views/offers/offer-list'
import { offersWords } from './offers.i18n'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-new-offer': undefined
  }
}

/**
 * Created once for the module, so each mount of the dialog is handed the same store.
 */
const keptTyped = createKept<{ readonly customer: string; readonly title: string } | undefined>(undefined)

/** Asks whom a new offer is for, and opens the draft. */
export const NewOfferOverlay = () => (
  <Overlay id="ov-new-offer">
    <NewOffer />
  </Overlay>
)

function NewOffer() {
  const t = useWords(offersWords)
  const { close } = useOverlay()
  const run = useRun()
  const go = useGo()
  const all = useWorld((world) => world.customers)
  const newest = useWorld((world) => offersNewestFirst(world)[0])
  // The customer of the newest offer comes first, then the first one in the map. With no customers
  // at all it is an empty string.
  const untyped = { customer: newest?.customerId ?? all.keys().next().value ?? '', title: '' }
  const { edited: typed, change, field, drop } = useEdits(untyped, keptTyped)
  // The chosen one may be gone, as after an undo.
  const customer = all.has(typed.customer) ? typed.customer : untyped.customer

  const create = async () => {
    const title = tidy(typed.title)
    // A title that is empty after tidying is left out of the options instead of being passed as an
    // empty text.
    const offer = await run(({ commands }) =>
      commands.offers.createDraft(customer, title === '' ? {} : { title: text3Same(title) }),
    )
    // With no offer returned, the dialog stays open and what was typed is kept for another try.
    if (!offer) return
    drop()
    close()
    go({ to: '/angebot', search: { id: offer.id } })
  }
  return (
    <DialogForm
      title={t('createTitle')}
      sub={t('createSub')}
      submit={t('createAction')}
      cancel={t('cancel')}
      missing={emptyFields({ [t('filter')]: customer })}
      onSubmit={create}
    >
      <CustomerField
        autoFocus
        label={t('filter')}
        customers={[...all.values()]}
        chosen={customer}
        onChoose={(chosen) => change({ customer: chosen })}
      />
      <TextField
        label={t('createFor')}
        type="text"
        placeholder={t('createForExample')}
        autoComplete="off"
        {...field('title')}
      />
    </DialogForm>
  )
}
