/*
 * Holds the English words for the demo states and, through typeof stateEn, the set of keys by
 * which other modules type themselves: the German and Turkish objects, the key tables in
 * state-words and the translator of partialItems. A key is therefore added, renamed or removed
 * here first, and those places follow. They use import type, so they take the shape of this object
 * and none of its texts. At run time a caller gives the translator a key and the values for the
 * names in its braces.
 */
import type { Words } from '@kavold/ui/core'

/**
 * The const assertion keeps each text as its literal type, and satisfies checks the object against
 * Words without widening it; an annotation would put Words in place of the exact type. The names
 * in braces are an agreement with the callers: partialInvoice needs number, customer, received and
 * gross, so 400 received of 1,000 reads “R-7, Client A: 400 of 1,000 paid”. Renaming one means
 * changing its caller and the other languages as well. errorRetried repeats the lensBack label and
 * the name of the Error state, so these texts have to change together.
 */
export const stateEn = {
  stateLoading: 'Loading',
  stateEmpty: 'Empty',
  stateError: 'Error',
  stateOffline: 'Offline',
  statePartial: 'Partial',
  stateConflict: 'Conflict',
  lineLoading: 'The records of the screen are on their way: the board stands, its rows are still coming.',
  lineEmpty: 'A new workspace: no client, no offer, no invoice yet. Every screen says its first step.',
  lineError: 'The server does not answer for the records of the screen: what happened, what arrived and the next step.',
  lineOffline: 'The device has no network: what you change waits on the device and does not count as sent.',
  linePartial: 'What is only partly paid, read or done shows as partial, never as done.',
  lineConflict: 'Two versions of a record: you choose; nothing is merged in the background.',

  lensBar: 'State {state}: {line}',
  lensBack: 'Back to the sample data',
  lensSame: 'This screen looks the same in a new workspace: its settings start from the template.',
  lensPublic:
    'A page without an account exists only once an offer or an invoice has been sent; here it stands with the sample data.',

  sampleChipLabel: 'Sample data: what it is and the states of this screen',
  sampleTitle: 'Sample data',
  sampleSub: 'What you see here, and every state of this screen',
  sampleText:
    '{workspace} is an example: every firm, person and amount is sample data in this browser, as of {day}, {time}. None of it is on a server, nothing is sent, and it never quietly becomes your data.',
  sampleStates: 'States of this screen',
  sampleStatesSub:
    '{screen} in every state that a real workspace knows. The state holds until you go back to the sample data.',
  sampleShown: 'shown',
  sampleBlocks: 'All building blocks',

  loadingRows: 'Loading',
  loadingText: 'The rows are coming. Until they are here, nothing stands here that looks like a figure.',
  loadingSlow: 'This takes longer than usual (since {time}). The board keeps waiting; nothing is lost.',

  errorTitle: '{screen}: the records did not arrive',
  errorWhat: 'The server did not answer for the records of this screen, at {time}.',
  errorArrived:
    'What the device already had has arrived: the rail, the counts and the status. Nothing is lost, nothing was changed.',
  errorNext: 'Next step: try again. If that does not help, the status of the data shows when the last connection was.',
  errorRetry: 'Try again',
  errorRetried: 'Asked again. In the state Error the answer stays away; “Back to the sample data” ends it.',
  errorToStart: 'To Start',
  errorTech: 'Technical details',
  errorTechRoute: 'Address',
  errorTechAnswer: 'Answer',
  errorTechNone: 'no answer (the Error state of the sample data)',

  offlineTitle: 'No network since {time}',
  offlineText:
    'What you see is the state of {time}. What you change now waits on this device and counts as sent only once the network is back.',
  offlinePhone: 'Photos and answers wait on the phone and go out as soon as it has a network.',
  offlinePublic: 'This page shows the state of {time}. A stamp waits on the device until the network is back.',
  offlineReconnect: 'Check the network',
  offlineBack: 'The network is back.',
  offlineStill: 'Still no network. It keeps waiting on the device.',

  partialTitle: 'Partial, not done yet',
  partialRule: 'Partial means: one part is paid, read or done, the rest is not. It never counts as done.',
  partialInvoice: '{number}, {customer}: {received} of {gross} paid',
  partialBank: 'Bank statement: read until {until}, the days after it are missing',
  partialMonth: '{month}: {done} of {all} items done',
  partialOpen: 'Open',

  conflictTitle: 'Two versions wait for your choice',
  conflictText:
    '{number}, {customer}: changed in the office at {office} and on the phone at {phone}. Nothing is merged until you choose; both versions stay stored.',
  conflictPhone: 'The choice is made at the computer, with the stamp.',
  conflictDecide: 'See the versions',
} as const satisfies Words
