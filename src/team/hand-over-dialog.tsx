/*
 * Lets a person hand tasks to a colleague for some days. HandOver loads what was typed, settles
 * who the recipient is and passes both to the form; HandOverForm works out which tasks go along
 * and sends them, while WhoAndWhen and TaskOption only show and report changes. What is typed
 * lives in one TypedCover, kept per giver outside the dialog, so closing it loses nothing. It
 * stores the tasks held back, not those chosen, and the chosen ones are derived again on each
 * render.
 */
import {
  ActionsAtHand,
  Button,
  Dialog,
  DialogHead,
  LightLabel,
  Overlay,
  StatusLight,
  useOverlay,
  useWords,
} from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { createKept } from '../blocks/kept'
import { LongTextField, TextField } from '../blocks/text-field'
import { useEdits } from '../blocks/use-edits'
import { errorWords } from '../data/errors.i18n'
import { usePerson, useRun, useWorld } from '../data/react'
import type { CoverItem, Person } from '../data/records/people'
import type { World } from '../data/records/world'
import { addDays, type CivilDate, stampDate } from '../data/values/dates'
import { text3Same } from '../data/values/text3'
import { tidy } from '../data/values/tidy'
import {
  absenceIn,
  type CoverTask,
  coverRecipients,
  coverTasks,
  likelyRecipient,
  nextMonday,
  onlyOwnerMay,
} from '../data/views/team/hand-over'
import { coverItemLights, handOverItemMeta, openMonthFacts } from './hand-over-items'
import { teamWords } from './team.i18n'
import './hand-over-dialog.css'

/**
 * Adds this overlay's id to the library's own list of overlays. It has to match the id given to
 * Overlay below.
 */
declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-uebergabe': undefined
  }
}

interface TypedCover {
  /** Nobody until somebody is chosen. */
  readonly to?: string
  readonly start: CivilDate
  /**
   * The last day counts as part of the period, so a start equal to the end is one day.
   */
  readonly end: CivilDate
  readonly reason: string
  readonly note: string
  /** What the person keeps. */
  readonly kept: readonly CoverItem[]
}

/** Three days from next Monday, with everything but the month's close. */
function firstTyped(world: World): TypedCover {
  const start = nextMonday(stampDate(world.now))
  // Adding 2 to a Monday gives Wednesday, and with both ends counted that makes three days.
  // Keeping closeMonth means its box starts out unticked.
  return { start, end: addDays(start, 2), reason: '', note: '', kept: ['closeMonth'] }
}

/** What each person typed outlives the dialog, until it is handed over. */
const keptTyped = createKept<TypedCover | undefined>(undefined)

/** Hands tasks to a colleague for a period. */
export const HandOverOverlay = () => (
  <Overlay id="ov-uebergabe">
    <HandOver />
  </Overlay>
)

function HandOver() {
  const t = useWords(teamWords)
  const world = useWorld()
  const giver = usePerson()
  const edits = useEdits(firstTyped(world), keptTyped, giver)
  const { to, start, end } = edits.edited
  const recipients = coverRecipients(world, giver)
  // A chosen person wins as long as they are still among the recipients. Otherwise the suggestion
  // for these dates steps in, so until somebody is chosen, a change of the period can change the
  // recipient. The rest of the dialog uses this person and not the typed id, which may be empty.
  const recipient = recipients.find(({ id }) => id === to) ?? likelyRecipient(world, giver, start, end)
  return (
    <Dialog wide>
      <DialogHead title={t('handoverTitle')} sub={t('handoverSub')} />
      {recipient ? (
        <HandOverForm world={world} giver={giver} recipients={recipients} recipient={recipient} edits={edits} />
      ) : (
        <p className="small muted">{t('handoverNobody')}</p>
      )}
    </Dialog>
  )
}

interface FormProps {
  readonly world: World
  readonly giver: string
  readonly recipients: readonly Person[]
  readonly recipient: Person
  /**
   * Takes the type from the hook itself, so the form follows when useEdits changes what it
   * returns.
   */
  readonly edits: ReturnType<typeof useEdits<TypedCover>>
}

function HandOverForm(props: FormProps) {
  const { world, giver, recipient, edits } = props
  const { edited: typed, change, field } = edits
  const t = useWords(teamWords)
  const refusals = useWords(errorWords)
  const { close } = useOverlay()
  const run = useRun()
  const { start, end, kept } = typed
  const tasks = coverTasks(world, giver, recipient.id)
  // A task goes along when nobody lacks the right to it and the giver doesn't keep it: three
  // possible tasks with closeMonth kept give two. Because only the kept ones are stored, a task
  // that one recipient may not do drops out and is ticked again by itself once another recipient
  // may.
  const items = tasks
    .filter(({ item, lacking }) => lacking === 'nobody' && !kept.includes(item))
    .map(({ item }) => item)

  const handOver = async () => {
    // The note and the reason are tidied first, and one with nothing left is spread as nothing, so
    // the command gets no key for it instead of an empty text.
    const reason = tidy(typed.reason)
    const note = tidy(typed.note)
    const cover = await run(
      ({ commands }) =>
        commands.team.handOver({
          to: recipient.id,
          start,
          end,
          items,
          ...(reason && { reason: text3Same(reason) }),
          ...(note && { note: text3Same(note) }),
        }),
      { say: t('handoverSaid', { name: recipient.name }), takenBack: edits.restore },
    )
    // Without a cover from run the dialog stays open with everything typed. Only after success is
    // the kept input dropped, so the next hand-over starts from firstTyped again.
    if (!cover) return
    edits.drop()
    close()
  }
  // Works the other way round from the tick: unticking adds the task to kept, ticking takes it
  // out.
  const toggle = (item: CoverItem) =>
    change({ kept: kept.includes(item) ? kept.filter((other) => other !== item) : [...kept, item] })
  return (
    <>
      <WhoAndWhen {...props} />
      <fieldset className="tasks">
        <legend className="engrave">{t('handoverItems')}</legend>
        {tasks.map((task) => (
          <TaskOption
            key={task.item}
            task={task}
            world={world}
            recipient={recipient}
            chosen={items.includes(task.item)}
            onToggle={() => toggle(task.item)}
          />
        ))}
      </fieldset>
      <LongTextField label={t('handoverNote')} id="ug-note" {...field('note')} />
      <ActionsAtHand>
        <Button kind="primary" count={items.length} disabled={items.length === 0} onClick={handOver}>
          {t('handoverGo')}
        </Button>
        <Button kind="quiet" onClick={close}>
          {t('cancel')}
        </Button>
        {items.length === 0 && <span className="small muted">{refusals('code_invalid_items')}</span>}
      </ActionsAtHand>
    </>
  )
}

function WhoAndWhen({ world, recipients, recipient, edits: { edited, change, field } }: FormProps) {
  const { start, end } = edited
  const { t, format } = useTexts(teamWords)
  // An absence within the period is only pointed out. It doesn't stop the hand-over, and the
  // select refers to the notice only while it is there. Moving the start leaves the end alone:
  // with 10 to 12 typed, a start on the 14th keeps 12 as the end, and the field is marked invalid.
  const absence = absenceIn(world, recipient.id, start, end)
  return (
    <div className="who-and-when">
      <label>
        {t('handoverTo')}
        <select
          id="ug-an"
          data-autofocus=""
          aria-describedby={absence && 'ug-away'}
          value={recipient.id}
          onChange={({ target }) => change({ to: target.value })}
        >
          {recipients.map(({ id, name, role }) => (
            <option key={id} value={id}>
              {t('handoverToOption', { name, role: t(`role_${role}`) })}
            </option>
          ))}
        </select>
      </label>
      <TextField label={t('handoverStart')} id="ug-start" type="date" min={stampDate(world.now)} {...field('start')} />
      <TextField
        label={t('handoverEnd')}
        id="ug-end"
        type="date"
        min={start}
        aria-invalid={end < start}
        aria-describedby="ug-help"
        {...field('end')}
      />
      {absence && (
        <p id="ug-away" className="small">
          <LightLabel s="wait">
            {t('handoverAway', {
              name: recipient.name,
              from: format.date(absence.start),
              to: format.date(absence.end),
            })}
          </LightLabel>
        </p>
      )}
      <p id="ug-help" className="small muted">
        {t('handoverHelp')}
      </p>
      <TextField
        label={t('handoverReason')}
        id="ug-reason"
        autoComplete="off"
        placeholder={t('handoverReasonPlaceholder')}
        {...field('reason')}
      />
    </div>
  )
}

interface TaskOptionProps {
  readonly task: CoverTask
  readonly world: World
  readonly recipient: Person
  /**
   * Comes from the derived items, so a task that somebody lacks the right to is shown unticked,
   * whatever was ticked before.
   */
  readonly chosen: boolean
  readonly onToggle: () => void
}

function TaskOption({ task, world, recipient, chosen, onToggle }: TaskOptionProps) {
  const { t, format } = useTexts(teamWords)
  const { item, lacking } = task
  // The order matters. A task that can be handed over gets its usual line; the month's close,
  // where only the owner may do it, explains itself with the open items. That check stands before
  // the last line, which would otherwise put the refusal down to the recipient or the giver
  // personally.
  const meta = () => {
    if (lacking === 'nobody') return handOverItemMeta(world, item, t, format)
    if (item === 'closeMonth' && onlyOwnerMay(world, 'closeMonth'))
      return t('itemMeta_closeMonth', openMonthFacts(world, format))
    return lacking === 'recipient' ? t('itemMetaNoRight', { name: recipient.name }) : t('itemMetaYouNoRight')
  }
  return (
    <label className="opt">
      <StatusLight s={coverItemLights[item]} size="s" />
      <span>
        <b>{t(`item_${item}`)}</b>
        <span className="meta">{meta()}</span>
      </span>
      <input
        type="checkbox"
        aria-label={t(`item_${item}`)}
        checked={chosen}
        disabled={lacking !== 'nobody'}
        onChange={onToggle}
      />
    </label>
  )
}
