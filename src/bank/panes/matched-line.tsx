/*
 * Shows a payment that a person matched: a sentence on what it paid, the stamp, and the way to
 * take it back. MatchedSub writes the sentence and has a branch of its own for prepayments. Below
 * the stamp, restPaidBy decides: if another line paid the rest, RestFirst links to it, otherwise
 * UndoMatch asks for a reason and runs the command. The typed reason lives in a store outside the
 * components, under the id of the line.
 */
import { Button, useWords, wholeCodes } from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { createKept, useKept } from '../../blocks/kept'
import { emptyFields, Missing } from '../../blocks/missing'
import { LongTextField } from '../../blocks/text-field'
import { errorWords } from '../../data/errors.i18n'
import { useRun } from '../../data/react'
import type { BankLine } from '../../data/records/bank'
import { tidy } from '../../data/values/tidy'
import { openAfterUndo, restPaidBy } from '../../data/views/bank/bank'
import { customerForLine, payerShortName } from '../../data/views/bank/payers'
import { awaitsDeposit, likelyInvoice } from '../../data/views/bank/unexplained'
import { invoiceNumbers } from '../../data/views/invoices/invoice-numbers'
import { amountDue, openInvoices } from '../../data/views/invoices/invoices'
import { paidAhead } from '../../data/views/invoices/paid-ahead'
import type { BankLineProps } from '../bank-line-props'
import { MatchStamp } from '../match-stamp'
import { paymentsWords } from '../payments.i18n'

/** A payment that a person matched, with the stamp and the way back. */
export function MatchedLinePane({ line, world }: BankLineProps) {
  const t = useWords(paymentsWords)
  const { match, counterparty } = line
  // A line need not have a match by its type, and without one there is nothing to stamp or undo.
  // The check comes after useWords because hooks must run on every render.
  if (!match) return null
  // Worked out before anything is undone, as the message is handed down ready-made: with 2 the
  // text names that number, with 0 the plain one is used.
  const n = openAfterUndo(world, match)
  // The other bank line that paid what this match left over, if there is one. While it exists, the
  // undo form is not offered at all.
  const rest = restPaidBy(world, match)
  return (
    <>
      <h2>{t('paneIncoming', { name: payerShortName(counterparty) })}</h2>
      <MatchedSub line={line} world={world} />
      <MatchStamp line={line} match={match} world={world} />
      {rest ? (
        <RestFirst rest={rest} />
      ) : (
        <UndoMatch lineId={line.id} said={n > 0 ? t('unmatchedOpenSaid', { n }) : t('unmatchedSaid')} />
      )}
    </>
  )
}

function MatchedSub({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const { match, amountCents, counterparty: payer, reference } = line
  const sum = { amount: format.money(amountCents), date: format.date(line.date) }
  if (match?.kind === 'prepayment') {
    const { jobId = '' } = match
    // Only a choice between two texts. It is dropped further down if the job is no longer in the
    // world, where 'prepaidGoneSub' takes its place.
    const waits = awaitsDeposit(world, line, jobId) ? 'prepaidSub' : 'prepaidNextSub'
    // The invoice that the payer probably had in mind. It only adds a hint, and only if one is
    // found.
    const number = likelyInvoice(world, line)?.number
    // The first open invoice whose money paid ahead includes this line. The comparison is by
    // identity, so line has to be the very object that the world holds; a copy with the same
    // values would not be found.
    const exceeded = openInvoices(world).find((invoice) => paidAhead(world, invoice).includes(line))
    return (
      <>
        <p className="sub">{t(world.jobs.has(jobId) ? waits : 'prepaidGoneSub', { ...sum, reference })}</p>
        {number && <p className="small">{wholeCodes(t('prepaidMeant', { number }))}</p>}
        {exceeded && (
          <p className="small">
            {wholeCodes(t('prepaidBeyond', { number: exceeded.number, due: format.money(amountDue(exceeded)) }))}
          </p>
        )}
      </>
    )
  }

  const facts = { ...sum, numbers: format.list(invoiceNumbers(world, match?.invoiceIds)) }
  // The customer is named beside the payer only if its record names exactly this counterparty as
  // payer and the two short names differ. Where both shorten to the same name, the plain sentence
  // is enough.
  const customer = customerForLine(world, line)
  // Most payers are the customer by its full name: that is nothing to say.
  const paysForCustomer = customer?.payer?.name === payer && payerShortName(payer) !== payerShortName(customer.name)
  return (
    <p className="sub">
      {wholeCodes(
        paysForCustomer ? t('matchedSubPayer', { ...facts, payer, customer: customer.name }) : t('matchedSub', facts),
      )}
    </p>
  )
}

/** The way to the match that has to be undone before this one. */
function RestFirst({ rest }: { readonly rest: BankLine }) {
  // Nothing is undone here. The button leads to the other payment, which has its own stamp and its
  // own way back.
  const { t, format } = useTexts(paymentsWords)
  const facts = { amount: format.money(rest.amountCents), date: format.date(rest.date) }
  return (
    <div className="actions">
      <Button sm kind="quiet" to={`/zahlungen?id=${rest.id}`}>
        {t('unmatchRest')}
      </Button>
      <span className="small muted">{t('unmatchRestFirst', facts)}</span>
    </div>
  )
}

/**
 * One store serves all lines. The id passed to useKept keeps a reason typed for one payment from
 * turning up at another.
 */
const keptReason = createKept('')

interface UndoMatchProps {
  readonly lineId: string
  /**
   * What is said after the undo, put together by the caller while the match still exists.
   */
  readonly said: string
}

/** A stamp is only taken back with a reason. */
function UndoMatch({ lineId, said }: UndoMatchProps) {
  const t = useWords(paymentsWords)
  // The wording for the reason doubles as the key of the field below, so it is what Missing shows
  // when the field is empty.
  const aReason = useWords(errorWords)('what_reason')
  const run = useRun()
  const [isAsking, setAsking] = useState(false)
  const [reason, changeReason] = useKept(keptReason, lineId)
  // The first click only opens the form. Cancelling sets isAsking back but leaves the typed reason
  // alone, so it is there again when the form is reopened.
  if (!isAsking) {
    return (
      <div className="actions">
        <Button sm kind="quiet" onClick={() => setAsking(true)}>
          {t('unmatch')}
        </Button>
        <span className="small muted">{t('unmatchNote')}</span>
      </div>
    )
  }
  // Holds the label of the reason while it is empty and nothing otherwise. The same list locks the
  // confirm button and tells the person why.
  const missing = emptyFields({ [aReason]: reason })
  const unmatch = async () => {
    const undone = await run(({ commands }) => commands.bank.unmatch(lineId, tidy(reason)), {
      say: said,
      undoable: false,
    })
    // The reason is cleared only after a successful undo. If run gives back nothing, the text
    // stays, and the person need not type it again.
    if (undone) changeReason(() => '')
  }
  return (
    <>
      <LongTextField
        label={t('unmatchReason')}
        autoFocus
        value={reason}
        onChange={(text) => changeReason(() => text)}
      />
      <div className="actions">
        <Button sm kind="stop" disabled={missing.length > 0} onClick={unmatch}>
          {t('unmatchConfirm')}
        </Button>
        <Button sm onClick={() => setAsking(false)}>
          {t('unmatchCancel')}
        </Button>
        <Missing what={missing} />
      </div>
    </>
  )
}
