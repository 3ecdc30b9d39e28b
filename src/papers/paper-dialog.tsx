/*
 * Renders the dialog that adds a paper or records a new version of one, depending on whether the
 * payload names a paper that the world has. Typed values live in a store outside the components,
 * keyed by the paper, and pass through two checks: one for empty fields, one for an expiry before
 * the issue date. Submitting runs the matching command, and the kept values are dropped only once
 * it went through. A command that is taken back restores them. For a new paper the caller then
 * gets its id.
 */
import { Overlay, useOverlay, usePayload, useWords } from '@kavold/ui'
import { DialogForm } from '../blocks/dialog-form'
import { useTexts } from '../blocks/format'
import { createKept } from '../blocks/kept'
import { emptyFields } from '../blocks/missing'
import { Switch } from '../blocks/switch'
import { TextField } from '../blocks/text-field'
import { fieldsOf, useEdits } from '../blocks/use-edits'
import { useRun, useWorld } from '../data/react'
import type { Paper } from '../data/records/papers'
import { type CivilDate, stampDate } from '../data/values/dates'
import { tidy } from '../data/values/tidy'
import { folderWords } from './folder.i18n'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    /** With the paper that gets a new version; without one, a paper is added. */
    'ov-papier': { readonly replace: string } | undefined
  }
}

/** Adds a paper to the folder, or records its new version. */
export function PaperOverlay({ onAdded }: { readonly onAdded: (id: string) => void }) {
  // Without a payload the lookup below has no id to go by, and the dialog turns into the one that
  // adds a paper.
  const payload = usePayload('ov-papier')
  const world = useWorld()
  return (
    <Overlay id="ov-papier">
      <PaperDialog paper={world.papers.get(payload?.replace)} today={stampDate(world.now)} onAdded={onAdded} />
    </Overlay>
  )
}

interface PaperDialogProps {
  /** The one that gets a new version. */
  readonly paper: Paper | undefined
  readonly today: CivilDate
  readonly onAdded: (id: string) => void
}

/**
 * The form's raw state. Both dates are strings as a date field gives them, empty while nothing is
 * chosen, and `expires` is kept apart from `validUntil` so that switching it off does not lose a
 * typed date.
 */
interface TypedPaper {
  readonly title: string
  readonly issuer: string
  readonly issuedOn: string
  readonly expires: boolean
  readonly validUntil: string
}

/** What was typed of each paper's new version, and of a new paper, outlives the dialog. */
const keptTyped = createKept<TypedPaper | undefined>(undefined)

/**
 * Compares the dates as text, which works because year, month and day come in that order with
 * leading zeros: '2026-03-01' against an issue date of '2026-10-05' is wrong. The same day passes.
 * An empty expiry is not wrong here, since the check for empty fields reports it.
 */
const endsBeforeStart = ({ issuedOn, expires, validUntil }: TypedPaper) =>
  expires && validUntil !== '' && validUntil < issuedOn

function PaperDialog({ paper, today, onAdded }: PaperDialogProps) {
  const { t, format } = useTexts(folderWords)
  // A new form starts with today as the issue date and with an expiry expected, so the expiry date
  // has to be typed or switched off.
  const untyped: TypedPaper = { title: '', issuer: '', issuedOn: today, expires: true, validUntil: '' }
  // The key is the paper's id, and undefined for a new paper, so what was typed for one is not
  // offered for another.
  const { edited: typed, change, drop, restore } = useEdits(untyped, keptTyped, paper?.id)
  // The keys are the translated labels. A condition that is false spreads nothing: a replacement
  // does not ask for name and issuer, and a paper without expiry does not ask for the end date.
  const missing = emptyFields({
    ...(!paper && { [t('addName')]: typed.title, [t('addIssuer')]: typed.issuer }),
    [t('addIssued')]: typed.issuedOn,
    ...(typed.expires && { [t('addUntil')]: typed.validUntil }),
  })
  // `restore` goes along as the callback for a command that is taken back, so the typed values
  // return after `drop` has cleared them.
  const save = useSavePaper(paper, onAdded, restore)
  const submit = async () => {
    // A refused save gives false and keeps what was typed, so it can be corrected and sent again.
    if (await save(typed)) drop()
  }
  return (
    <DialogForm
      title={paper ? t('replaceTitle', { title: format.text(paper.title) }) : t('addPaper')}
      sub={t(paper ? 'replaceSub' : 'addSub')}
      submit={t(paper ? 'replace' : 'addCreate')}
      cancel={t('cancel')}
      missing={missing}
      disabled={endsBeforeStart(typed)}
      onSubmit={submit}
    >
      {!paper && <NameFields typed={typed} change={change} />}
      <DateFields typed={typed} change={change} first={paper !== undefined} />
    </DialogForm>
  )
}

/** Saves what was typed and closes the dialog. A refusal leaves it open, and gives false. */
function useSavePaper(paper: PaperDialogProps['paper'], onAdded: PaperDialogProps['onAdded'], takenBack: () => void) {
  const { t, format } = useTexts(folderWords)
  const run = useRun()
  const { close } = useOverlay()
  return async ({ title, issuer, issuedOn, expires, ...typed }: TypedPaper) => {
    // After the switch is set to no expiry a date typed before is still in the state. It must not
    // be saved, so null takes its place.
    const validUntil = expires ? typed.validUntil : null
    const input = { issuedOn, validUntil }
    // A replacement sends just the dates. Title and issuer stay out of the input, and `onAdded` is
    // not called.
    if (paper) {
      const say = t('replaceSaid', { title: format.text(paper.title) })
      const replaced = await run(({ commands }) => commands.papers.replace(paper.id, input), { say, takenBack })
      if (replaced) close()
      return replaced !== null
    }
    // The tidied title serves the message alone. The command below gets the title as it was typed.
    const named = { title: tidy(title) }
    const say = validUntil
      ? t('addSaid', { ...named, date: format.date(validUntil, 'numeric') })
      : t('addSaidNoExpiry', named)
    const added = await run(({ commands }) => commands.papers.add({ ...input, title, issuer }), { say, takenBack })
    if (!added) return false
    close()
    // Runs after the dialog is closed, and with the id that the command gave, as there is none
    // before.
    onAdded(added.id)
    return true
  }
}

interface FieldsProps {
  readonly typed: TypedPaper
  readonly change: (changes: Partial<TypedPaper>) => void
}

function NameFields({ typed, change }: FieldsProps) {
  const t = useWords(folderWords)
  const field = fieldsOf(typed, change)
  return (
    <>
      <TextField label={t('addName')} required data-autofocus="" {...field('title')} />
      <TextField label={t('addIssuer')} required {...field('issuer')} />
    </>
  )
}

/**
 * `first` is true when the name fields are left out. The issue date is then the first field and
 * takes the focus, which otherwise goes to the title.
 */
function DateFields({ typed, change, first }: FieldsProps & { readonly first: boolean }) {
  const t = useWords(folderWords)
  // The same check disables the submit button, so the message and the block come and go together.
  const isWrong = endsBeforeStart(typed)
  const field = fieldsOf(typed, change)
  return (
    <>
      <div>
        <div className="pair">
          <TextField
            label={t('addIssued')}
            type="date"
            required
            data-autofocus={first ? '' : undefined}
            {...field('issuedOn')}
          />
          {typed.expires && (
            <TextField
              label={t('addUntil')}
              type="date"
              required
              min={typed.issuedOn}
              aria-invalid={isWrong}
              {...field('validUntil')}
            />
          )}
        </div>
        <p role="status" className="small">
          {isWrong && t('errDates')}
        </p>
      </div>
      <Switch label={t('addNoExpiry')} checked={!typed.expires} onChange={(endless) => change({ expires: !endless })} />
    </>
  )
}
