/*
 * Puts the assistant beside the current screen: where the person stands, what is ready, and a
 * field for questions. The world, the screen and the person are read here and turned into the
 * views that the parts below draw. The field, the sample questions and the answer card share one
 * `ask`, whose `pending` and `asked` decide whether the climbing card or the answer is shown.
 * Links out of the drawer run through `go`. The face and the greeting keep to themselves, so the
 * drawer need not be drawn again for them.
 */
import { Button, Drawer, PlateNote, StatusLight, useOverlay, useWords, WhoChip } from '@kavold/ui'
import { useEffect } from 'react'
import { useTexts } from '../../blocks/format'
import { useGo } from '../../browser/links'
import { useScreen } from '../../browser/place'
import { useSearchId } from '../../browser/selection'
import { titleWords } from '../../browser/titles.i18n'
import { usePerson, useStand, useWorld } from '../../data/react'
import { stampClock } from '../../data/values/dates'
import { deriveHints, hintsForPerson } from '../../data/views/hints/hints'
import type { Target } from '../../data/views/target'
import { openMessages } from '../../data/views/tuvi/messages'
import { orderByContext, type ReadyItem, readyItems } from '../../data/views/tuvi/ready-items'
import { screenContext } from '../../data/views/tuvi/screen-context'
import { TuviAnswerCard } from '../answer-card'
import { askWords } from '../ask.i18n'
import { AskInput, isTypedOn } from '../ask-input'
import { ClimbingCard } from '../climbing-card'
import { startLook, useFace } from '../face'
import { SampleQuestions } from '../sample-questions'
import { useAsk } from '../use-ask'
import { useInView } from '../use-in-view'
import { contextSentence } from './context-sentence'
import { IntroCards, useMet } from './intro-cards'
import { ReadyItemRow } from './ready-item-row'
import './tuvi-drawer.css'

/**
 * The field is given this id and `finishIntro` finds it by the same one, so both must use the
 * constant.
 */
const fieldId = 'tuvi-drawer-ask'

/** The assistant beside the current screen: where the person is, what is ready, and what can be asked. */
export function TuviDrawer() {
  const { t, format } = useTexts(askWords)
  const titles = useWords(titleWords)
  const { lang } = format
  const { close } = useOverlay()
  const navigate = useGo()
  const world = useWorld()
  const person = world.people.get(usePerson())
  const context = screenContext(useScreen(), useSearchId(''), world, lang)
  const [met, confirmMet] = useMet()
  const { asked, pending, ask } = useAsk()
  // The card then names the same questions.
  const isUnanswered = asked !== undefined && asked.answer === undefined
  // A running question goes before the last answer, in the same order as the two slots below. Only
  // one slot is drawn at a time, so both can share this ref.
  const answerSlot = useInView(pending ?? asked)
  useGreeting()

  // Confirming removes the introduction together with the button just pressed, so the focus is
  // moved to the field. On a phone it is left alone, to keep the keyboard down.
  const finishIntro = () => {
    confirmMet()
    if (isTypedOn()) document.getElementById(fieldId)?.focus()
  }
  // Closes the drawer before moving on, so that it does not stay open over the screen the person
  // asked for.
  const go = (target: Target) => {
    close()
    navigate(target)
  }

  // With no open messages the drawer gets undefined and not 0 as its number. The ready items are
  // put in order by the current context before they are listed.
  return (
    <Drawer
      className="tuvi"
      title={t('title')}
      sub={contextSentence(context, t, titles)}
      lead={<Face />}
      n={openMessages(world).length || undefined}
      foot={
        <>
          <AskInput id={fieldId} onAsk={ask} focusFirst />
          <div className="drawer-out">
            <p className="small muted">{t('today', { n: hintsForPerson(deriveHints(world), person).length })}</p>
            <Button sm kind="primary" onClick={() => go({ to: '/tuvi' })}>
              {t('toTuvi')}
            </Button>
          </div>
        </>
      }
    >
      {!met && <IntroCards onDone={finishIntro} />}
      <Ready items={orderByContext(readyItems(world), context)} onGo={go} />
      <PlateNote>{t('note')}</PlateNote>
      {!isUnanswered && (
        <>
          <p className="hint-group">{t('often')}</p>
          <SampleQuestions onAsk={ask} />
        </>
      )}
      {pending && (
        <div className="answer-slot" ref={answerSlot}>
          <ClimbingCard pending={pending} />
        </div>
      )}
      {!pending && asked && (
        <div className="answer-slot is-new" ref={answerSlot}>
          <TuviAnswerCard asked={asked} onGo={go} onAsk={ask} />
        </div>
      )}
    </Drawer>
  )
}

/** Alone, since it changes with every question and every first letter. */
function Face() {
  // The face lives in a store outside React. Reading it here keeps its changes from redrawing the
  // whole drawer.
  const { face, looking } = useFace()
  return <WhoChip tuvi face={face} look={looking} />
}

interface ReadyProps {
  readonly items: readonly ReadyItem[]
  readonly onGo: (target: Target) => void
}

/** What the assistant has prepared and nothing has sent. */
function Ready({ items, onGo }: ReadyProps) {
  const t = useWords(askWords)
  const now = useWorld((world) => world.now)
  // The time comes from the stand if there is one, and otherwise from the world's own `now`.
  const time = stampClock(useStand()?.at ?? now)
  // One flag picks the light, the heading and the line below it, so the three can't disagree. The
  // list is left out when it would be empty.
  const isReady = items.length > 0
  return (
    <>
      <div className="stand-head">
        <StatusLight s={isReady ? 'sug' : 'none'} size="l" />
        <div>
          <b>{t(isReady ? 'readyHead' : 'nothingHead')}</b>
          <p className="meta">{t(isReady ? 'readySub' : 'nothingSub', { time })}</p>
        </div>
      </div>
      {isReady && (
        <ul className="ready">
          {items.map((item) => (
            <ReadyItemRow key={item.id} item={item} onGo={onGo} />
          ))}
        </ul>
      )}
    </>
  )
}

/**
 * Milliseconds between the drawer's first drawing and the look.
 */
const greetingMs = 220

/** The assistant looks up once the drawer stands. */
function useGreeting() {
  useEffect(() => {
    // Closing the drawer sooner clears the timer, so no look starts for a drawer that is gone.
    // `startLook` itself does nothing when the person prefers reduced motion.
    const timer = setTimeout(startLook, greetingMs)
    return () => clearTimeout(timer)
  }, [])
}
