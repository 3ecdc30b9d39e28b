/*
 * Lets the user look at the mail for a month and then hand the month over to the tax adviser. The
 * overlay is opened elsewhere with a month id as payload; it looks up that month's state and the
 * current adviser and renders the dialog only when it has both. The dialog shows the mail as a
 * preview, runs the handover command on confirmation and closes itself once that has succeeded.
 */
import { ActionsAtHand, Button, Dialog, DialogHead, Overlay, useOverlay, usePayload, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useRun, useWorld } from '../../data/react'
import { salutationByName } from '../../data/records/letters'
import { adviserOf, ownerOf, type Person } from '../../data/records/people'
import type { World } from '../../data/records/world'
import { type MonthState, monthState } from '../../data/views/months/months'
import { MailPreview } from '../../documents/mail-preview'
import { mailToWords } from '../../documents/mail-to.i18n'
import { useDoc } from '../../documents/sheet/use-doc'
import { monthWords } from './month.i18n'

/**
 * Declares the overlay's id and payload type to the UI library, so that opening it and reading its
 * payload are checked against the same shape.
 */
declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-paket': { readonly month: string }
  }
}

/** The look at the mail with which a closed month goes to the tax adviser. */
export function PackageOverlay() {
  const payload = usePayload('ov-paket')
  const world = useWorld()
  // Without a payload an empty id is looked up, which keeps this call unconditional; the check for
  // a state below decides whether a dialog appears.
  const state = monthState(world, payload?.month ?? '')
  const adviser = adviserOf(world)
  return (
    <Overlay id="ov-paket">
      {state && adviser && <PackageDialog world={world} state={state} adviser={adviser} />}
    </Overlay>
  )
}

interface PackageProps {
  readonly world: World
  readonly state: MonthState
  readonly adviser: Person
}

function PackageDialog({ world, state, adviser }: PackageProps) {
  const { t, format } = useTexts(monthWords)
  const run = useRun()
  const { close } = useOverlay()
  // The adviser may have no guest entry; the dialog's subtitle then does without an organisation.
  const { name, guest } = adviser
  const month = format.month(state.id)
  // The dialog closes only on a truthy result. Otherwise it stays open, so the user still has the
  // mail in view and can try again or go back.
  const handOver = async () => {
    const handed = await run(({ commands }) => commands.month.handOver(state.id, adviser.id), {
      say: t('handedSaid', { month, adviser: name }),
    })
    if (handed) close()
  }
  return (
    <Dialog wide>
      <DialogHead
        title={t('handTitle', { adviser: name })}
        sub={guest ? t('handSub', { organisation: guest.organisation }) : t('handSubAlone')}
      />
      <PackageMail world={world} state={state} adviser={adviser} />
      <ActionsAtHand>
        <Button kind="primary" icon="share" onClick={handOver}>
          {t('handNow')}
        </Button>
        <Button kind="quiet" onClick={close}>
          {t('handBack')}
        </Button>
      </ActionsAtHand>
    </Dialog>
  )
}

/**
 * Mixes two sources of words: the envelope lines use the app's, while subject, body and attachment
 * line use those of the document, together with its own month format and language. Keep them
 * apart, or the letter could mix languages.
 */
function PackageMail({ world, state, adviser }: PackageProps) {
  const t = useWords(monthWords)
  const mailT = useWords(mailToWords)
  const doc = useDoc(world)
  const { workspace } = world
  // Bookings are invoices plus receipts, while files are receipts alone: 12 invoices and 30
  // receipts give 42 bookings and 30 files.
  const { invoiceCount, receiptCount } = state.sums
  const month = doc.format.month(state.id)
  return (
    <MailPreview
      envelope={[
        t('handTo', { who: [adviser.name, adviser.guest?.organisation].filter(Boolean).join(', ') }),
        mailT('from', { name: workspace.name, address: workspace.firm.email }),
      ]}
      doc={doc}
      subject={doc.t('mailMonthSubject', { month })}
      foot={doc.t('mailMonthAttachment', { bookings: invoiceCount + receiptCount, files: receiptCount })}
    >
      {doc.t('mailMonthBody', {
        greeting: salutationByName(adviser.name, doc.lang),
        month,
        owner: ownerOf(world)?.name,
      })}
    </MailPreview>
  )
}
