/*
 * Binds rule functions to a runner and to one acting person, so that a caller passes only a rule's
 * own arguments. Two wrappers do the binding: `act` puts the person between the transaction
 * context and those arguments, while `change` passes the context and the arguments alone. Calling
 * a bound command starts nothing by itself: it hands a label and a closure to `run`, which
 * supplies the context, carries the change out and delivers the value with its undo. The person is
 * captured when the commands are created, so acting as somebody else takes another call of
 * `createCommands`.
 */
import { closeAccount, reopenAccount, requestExport, signOutDevice } from '../rules/account'
import { answerMessage, answerRun, followRecord, giveRun, switchOrder } from '../rules/assistant'
import {
  giveAssistConsent,
  setAssistLevel,
  setAssistLimit,
  setAssistMay,
  withdrawAssistConsent,
} from '../rules/assistant-settings'
import { dismissSuggestion, matchBankLine, recordPrepayment } from '../rules/bank'
import { setBankRuleActive } from '../rules/bank-rules'
import { unmatchBankLine } from '../rules/bank-unmatch'
import { billAgain } from '../rules/billing-again'
import { acceptConnection, renewConnection } from '../rules/connections'
import { acceptCover, handOverTasks } from '../rules/covers'
import { createCustomer, updateCustomer } from '../rules/customers'
import { createInvoiceFromOffer, setDepositShare } from '../rules/deposits'
import { createHoursDraft } from '../rules/hours-drafts'
import {
  addInvoiceLine,
  createFreeDraft,
  removeInvoiceLine,
  setInvoiceLineQuantity,
  setPaymentDays,
  setServicePeriod,
} from '../rules/invoice-drafts'
import { cancelInvoice, issueInvoice, sendInvoice } from '../rules/invoices'
import { noteRequest, startOffer } from '../rules/jobs'
import { closeMonth, handOverMonth } from '../rules/months'
import { saveNotices } from '../rules/notices'
import { confirmOffer, confirmOfferOnSite, declineOffer } from '../rules/offer-client'
import {
  addOfferLineFromPrice,
  removeOfferLine,
  setOfferLineOptional,
  setOfferLineQuantity,
  takeAllOfferSuggestions,
  takeOfferSuggestion,
  toggleOfferBlock,
} from '../rules/offer-lines'
import { createNextOfferVersion, extendOffer, sendNextOfferVersion, sendOffer } from '../rules/offer-versions'
import { copyOfferAsNew, createOfferDraft, setOfferFollowUp } from '../rules/offers'
import { sharePapers, withdrawShare } from '../rules/paper-shares'
import { addPaper, confirmPaper, followPaper, replacePaper, sendPaperRenewal, setPaperOnProfile } from '../rules/papers'
import { adoptNewArticles, applyListCosts, createPriceItem, planPrice } from '../rules/price-book'
import { publishProfile, saveProfileDraft } from '../rules/profile'
import { submitRequest } from '../rules/profile-requests'
import {
  addReceipt,
  assignReceiptCandidate,
  confirmReceipt,
  rejectReceiptCandidate,
  setReceiptJob,
} from '../rules/receipts'
import { postponeReminder, sendReminders } from '../rules/reminders'
import { applySetup, saveDocumentSettings, saveTextBlock } from '../rules/settings'
import { invitePerson, setGuestAccess, setRight, withdrawInvitation } from '../rules/team'
import { answerNote, askInThread, noteInThread, pinEntry, sendInThread } from '../rules/threads'
import type { TransactionContext } from '../store/transaction'

/**
 * What a command resolves to: the outcome of one change together with the means to reverse that
 * same change. The undo belongs to this single call and can't be asked for again from the commands
 * object, so a screen that wants to offer it later has to hold on to the result.
 */
export interface CommandResult<T> {
  /**
   * What the rule returned, with its type inferred from the rule. `FixturesRepository.run` hands
   * it on as the store's transaction gave it and makes no copy of its own. `readonly` only stops
   * the property from being reassigned at compile time; it doesn't freeze an object behind it.
   */
  readonly value: T
  /** Takes the change back; false when it was filed, undone already or worked on since. */
  readonly undo: () => Promise<boolean>
}

/**
 * The seam between the commands and the store. It is generic for each call and not for the runner,
 * so one runner serves rules with different results. A rule is expected to finish synchronously:
 * if it were async, `T` would itself be a promise, and `FixturesRepository.run` would deliver it
 * as the value without waiting for it. That runner also turns an error thrown by a rule into a
 * rejection, so callers meet a refusal when they await the command and not at the call.
 */
export type Run = <T>(label: string, rule: (ctx: TransactionContext) => T) => Promise<CommandResult<T>>

/** Every change that a screen can make: its name, its label in the log and its rule. */
export function createCommands(run: Run, person: string) {
  /** A rule that asks who acts. */
  const act =
    <Args extends readonly unknown[], T>(
      label: string,
      rule: (ctx: TransactionContext, by: string, ...args: Args) => T,
    ) =>
    (...args: Args) =>
      run(label, (ctx) => rule(ctx, person, ...args))

  /** A rule that is the same whoever acts. */
  const change =
    <Args extends readonly unknown[], T>(label: string, rule: (ctx: TransactionContext, ...args: Args) => T) =>
    (...args: Args) =>
      run(label, (ctx) => rule(ctx, ...args))

  // The wrapper must match the rule's parameters. For the person `p-ea`,
  // `invoices.createFreeDraft('c-family')` runs `createFreeDraft(ctx, 'p-ea', 'c-family')`, while
  // `offers.setFollowUp('an-0031', true)` runs `setOfferFollowUp(ctx, 'an-0031', true)`. Wrapping
  // a rule that takes `by` in `change` would make the person the caller's first argument, and the
  // compiler may not object here because ids are plain strings too. Key and label are independent:
  // `setFollowUp` is logged as `offer.followUp`, so renaming a key leaves the label alone. The
  // repository's test counts the entries, so adding or removing one changes its number.
  return {
    offers: {
      takeSuggestion: change('offer.takeSuggestion', takeOfferSuggestion),
      takeAllSuggestions: change('offer.takeAllSuggestions', takeAllOfferSuggestions),
      addLineFromPrice: change('offer.addLine', addOfferLineFromPrice),
      setLineOptional: change('offer.setLineOptional', setOfferLineOptional),
      removeLine: change('offer.removeLine', removeOfferLine),
      setLineQuantity: change('offer.setLineQuantity', setOfferLineQuantity),
      toggleBlock: change('offer.toggleBlock', toggleOfferBlock),
      setFollowUp: change('offer.followUp', setOfferFollowUp),
      send: act('offer.send', sendOffer),
      createDraft: change('offer.createDraft', createOfferDraft),
      copyAsNew: change('offer.copyAsNew', copyOfferAsNew),
      createNextVersion: change('offer.createNextVersion', createNextOfferVersion),
      extend: change('offer.extend', extendOffer),
      sendNextVersion: act('offer.sendNextVersion', sendNextOfferVersion),
      confirm: change('offer.confirm', confirmOffer),
      confirmOnSite: act('offer.confirmOnSite', confirmOfferOnSite),
      decline: change('offer.decline', declineOffer),
    },
    invoices: {
      setDepositShare: act('invoice.setDepositShare', setDepositShare),
      setServicePeriod: act('invoice.setServicePeriod', setServicePeriod),
      setPaymentDays: act('invoice.setPaymentDays', setPaymentDays),
      createHoursDraft: act('invoice.createHoursDraft', createHoursDraft),
      createFromOffer: act('invoice.createFromOffer', createInvoiceFromOffer),
      createFreeDraft: act('invoice.createFreeDraft', createFreeDraft),
      addLine: act('invoice.addLine', addInvoiceLine),
      removeLine: act('invoice.removeLine', removeInvoiceLine),
      setLineQuantity: act('invoice.setLineQuantity', setInvoiceLineQuantity),
      issue: act('invoice.issue', issueInvoice),
      cancel: act('invoice.cancel', cancelInvoice),
      billAgain: act('invoice.billAgain', billAgain),
      sendReminders: act('invoice.sendReminders', sendReminders),
      postponeReminder: act('invoice.postponeReminder', postponeReminder),
      send: act('invoice.send', sendInvoice),
    },
    bank: {
      match: act('bank.match', matchBankLine),
      recordPrepayment: act('bank.prepayment', recordPrepayment),
      dismiss: act('bank.dismiss', dismissSuggestion),
      unmatch: act('bank.unmatch', unmatchBankLine),
      setRuleActive: act('bank.ruleActive', setBankRuleActive),
    },
    receipts: {
      confirm: act('receipt.confirm', confirmReceipt),
      assignCandidate: act('receipt.assignCandidate', assignReceiptCandidate),
      setJob: act('receipt.setJob', setReceiptJob),
      reject: act('receipt.reject', rejectReceiptCandidate),
      add: act('receipt.add', addReceipt),
    },
    customers: {
      create: change('customer.create', createCustomer),
      update: change('customer.update', updateCustomer),
    },
    jobs: {
      noteRequest: change('job.noteRequest', noteRequest),
      startOffer: change('job.startOffer', startOffer),
    },
    papers: {
      add: act('paper.add', addPaper),
      confirm: act('paper.confirm', confirmPaper),
      replace: act('paper.replace', replacePaper),
      follow: change('paper.follow', followPaper),
      sendRenewal: act('paper.sendRenewal', sendPaperRenewal),
      setOnProfile: act('paper.setOnProfile', setPaperOnProfile),
      share: act('paper.share', sharePapers),
      withdraw: act('paper.withdraw', withdrawShare),
    },
    priceBook: {
      create: act('priceBook.create', createPriceItem),
      planPrice: act('priceBook.planPrice', planPrice),
      applyListCosts: act('priceBook.applyListCosts', applyListCosts),
      adoptNewArticles: act('priceBook.adoptNewArticles', adoptNewArticles),
    },
    profile: {
      submitRequest: change('profile.submitRequest', submitRequest),
      saveDraft: act('profile.saveDraft', saveProfileDraft),
      publish: act('profile.publish', publishProfile),
    },
    threads: {
      ask: change('thread.ask', askInThread),
      note: act('thread.note', noteInThread),
      send: act('thread.send', sendInThread),
      pin: act('thread.pin', pinEntry),
      answer: act('thread.answer', answerNote),
    },
    tuvi: {
      answer: act('tuvi.answer', answerMessage),
      switchOrder: change('tuvi.switchOrder', switchOrder),
      giveRun: act('tuvi.giveRun', giveRun),
      answerRun: act('tuvi.answerRun', answerRun),
      follow: change('tuvi.follow', followRecord),
    },
    setup: { apply: act('setup.apply', applySetup) },
    assist: {
      setLevel: act('assist.setLevel', setAssistLevel),
      setMay: act('assist.setMay', setAssistMay),
      giveConsent: act('assist.giveConsent', giveAssistConsent),
      withdrawConsent: act('assist.withdrawConsent', withdrawAssistConsent),
      setLimit: act('assist.setLimit', setAssistLimit),
    },
    account: {
      requestExport: act('account.requestExport', requestExport),
      close: act('account.close', closeAccount),
      reopen: act('account.reopen', reopenAccount),
      signOutDevice: act('account.signOutDevice', signOutDevice),
    },
    notices: { save: act('notices.save', saveNotices) },
    settings: {
      saveDocuments: act('settings.saveDocuments', saveDocumentSettings),
      saveBlock: act('settings.saveBlock', saveTextBlock),
    },
    team: {
      invite: act('team.invite', invitePerson),
      withdrawInvitation: act('team.withdrawInvitation', withdrawInvitation),
      setRight: act('team.setRight', setRight),
      setGuestAccess: act('team.setGuestAccess', setGuestAccess),
      handOver: act('team.handOver', handOverTasks),
      acceptCover: act('team.acceptCover', acceptCover),
    },
    connections: {
      accept: change('connection.accept', acceptConnection),
      renew: change('connection.renew', renewConnection),
    },
    month: {
      close: act('month.close', closeMonth),
      handOver: act('month.handOver', handOverMonth),
    },
  }
}

/**
 * Derived from the returned object, so a new entry shows up here without a second declaration.
 * Arguments and results are inferred through `Args` and `T`: when a rule changes its parameters,
 * the type of its command changes with it, and callers that no longer fit fail to compile. The
 * context, and for `act` the person, are already gone from these signatures. `FixturesRepository`
 * declares its `commands` field with this type.
 */
export type Commands = ReturnType<typeof createCommands>
