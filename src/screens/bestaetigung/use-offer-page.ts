/*
 * Gathers the state and the actions behind the client's page of an offer. The kept picks are the
 * shared piece: switchOption replaces them, clientOffer works out the figures from them, and
 * confirming sends them along with the signer's name. Declining sends no picks, but takes its
 * signer from the same confirming state.
 */
import { useWords } from '@kavold/ui'
import { createKept, useKept } from '../../blocks/kept'
import { type Confirming, useConfirming } from '../../client-page/confirming'
import { useRun } from '../../data/react'
import { addressee, type Contact } from '../../data/records/customers'
import type { Offer } from '../../data/records/offers'
import { declineReasons } from '../../data/records/vocabulary'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { type ClientOffer, clientOffer } from '../../data/views/offers/client-offers'
import { isWithClient, type OfferStatus, offerStatus } from '../../data/views/offers/offers'
import { offerPageWords } from './offer-page.i18n'

/**
 * Taken from the list of reasons, so the type follows when a reason is added or removed there.
 */
export type DeclineReasonId = (typeof declineReasons)[number]['id']

export interface OfferPage {
  readonly firm: string
  readonly contact: Contact | undefined
  readonly status: OfferStatus
  /** Its last day isn't over. */
  readonly isValid: boolean
  /** The client can still confirm or decline, and choose optional lines until then. */
  readonly isDeciding: boolean
  readonly figures: ClientOffer
  readonly switchOption: (lineId: string) => void
  readonly confirming: Confirming
  readonly decline: (reason: DeclineReasonId) => Promise<unknown>
}

/** The optional lines that the client has chosen of each version. */
const keptPicks = createKept<ReadonlySet<string>>(new Set())

/** What a client does on the page of an offer. None of it can be taken back. */
export function useOfferPage(world: World, offer: Offer): OfferPage {
  const t = useWords(offerPageWords)
  const run = useRun()
  // The version is part of the key, so picks made for version 1 don't carry over to version 2.
  const [picked, pick] = useKept(keptPicks, `${offer.id} ${offer.version}`)
  const firm = world.workspace.name
  const today = stampDate(world.now)
  const contact = addressee(world.customers, offer)

  const confirming = useConfirming(
    offer.id,
    contact?.name ?? '',
    (name) =>
      ({ commands }) =>
        commands.offers.confirm(offer.id, name, [...picked]),
  )

  return {
    firm,
    contact,
    status: offerStatus(offer, today),
    isValid: offer.validUntil >= today,
    isDeciding: isWithClient(offer, today),
    figures: clientOffer(world, offer, picked),
    switchOption(lineId) {
      // Works on a copy, because picked is the kept set itself. delete returns false for an id
      // that wasn't there, which is the case for adding: from {a}, switching b gives {a, b}, and
      // switching b again gives {a}.
      const next = new Set(picked)
      if (!next.delete(lineId)) next.add(lineId)
      pick(() => next)
    },
    confirming,
    decline: (id) => {
      // The command gets the text of the reason, not its id. An id that isn't found falls back to
      // the first reason.
      const { text } = declineReasons.find((reason) => reason.id === id) ?? declineReasons[0]
      return run(({ commands }) => commands.offers.decline(offer.id, confirming.signer, text), {
        say: t('declinedSaid', { firm }),
        undoable: false,
      })
    },
  }
}
