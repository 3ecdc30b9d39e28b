/*
 * Shows three sample panels: a message that can be answered, a work slip with a question line, and
 * a phone's lock screen. The first two keep a little local state to make the samples respond, and
 * the third is fixed. Answers and questions stay in the browser's memory and are gone when the
 * panel is mounted again.
 */
import {
  AnsweredMeta,
  AnswerSheet,
  AskLine,
  Attachment,
  Button,
  LockedFigure,
  MessageHead,
  MessageItem,
  MessageList,
  MessageMeta,
  MessageText,
  NotificationCard,
  NotificationText,
  Panel,
  PhoneLockView,
  Plate,
  Plates,
  QuickReplies,
  SlipCard,
  SlipStep,
  StepTrail,
  useToast,
  useWords,
  WhoChip,
} from '@kavold/ui'
import { useState } from 'react'
import { galleryWords } from './gallery.i18n'

export function TalkPanel() {
  const t = useWords(galleryWords)
  // Goes from false to true and not back, since an answered message offers no more replies. It
  // marks the message as answered and also swaps the quick replies for the line that says who
  // answered.
  const [answered, setAnswered] = useState(false)
  // Both quick replies share this handler, so the panel knows that an answer was given but not
  // which one. The text shown afterwards is the same for both.
  const answer = () => setAnswered(true)
  // The steps of the trail are fixed and don't move on with the answer.
  return (
    <Panel title={t('talk')} sub={t('talkSub')}>
      <MessageList label={t('talk')}>
        <MessageItem who={<WhoChip tuvi />} rings answered={answered}>
          <MessageHead name={t('msgTitle')} role={t('msgRole')} time="07:00" />
          <MessageText>
            {t('msgText')} <LockedFigure>{t('msgFig')}</LockedFigure>
            {t('msgTail')}
          </MessageText>
          <Attachment icon="bank" title={t('rowTwo')} small={t('rowTwoState')} to="/bausteine" />
          {answered ? (
            <AnsweredMeta who={t('answered')}>{t('quickDone')}</AnsweredMeta>
          ) : (
            <QuickReplies>
              <Button sm onClick={answer}>
                {t('quickOne')}
              </Button>
              <Button sm kind="quiet" onClick={answer}>
                {t('quickTwo')}
              </Button>
            </QuickReplies>
          )}
          <MessageMeta>{t('msgMeta')}</MessageMeta>
        </MessageItem>
      </MessageList>
      <StepTrail steps={[{ s: 'ok', label: '1.10.' }, { label: '4. Tag', current: true }, { label: '8.10.' }]} />
    </Panel>
  )
}

/**
 * The slip's steps sit in three different states, and the list in `not` names what is ruled out
 * for this piece of work.
 */
export function SlipPanel() {
  const t = useWords(galleryWords)
  const toast = useToast()
  // Holds what is typed into the question line. Submitting repeats it in a toast; the answer sheet
  // below has its own fixed question and doesn't react to it.
  const [question, setQuestion] = useState('')
  return (
    <Panel title={t('slip')} sub={t('ask')}>
      <SlipCard
        number="L-0412"
        state="wait"
        ringing
        commission={t('slipCommission')}
        by={t('slipBy')}
        progress={t('slipProgress')}
        steps={
          <>
            <SlipStep state="ok" title={t('stepRead')} meta={t('stepReadMeta')} word={t('done')} />
            <SlipStep state="sug" title={t('stepDraft')} meta={t('stepDraftMeta')} word={t('prepared')} />
            <SlipStep state="wait" title={t('stepSend')} meta={t('stepSendMeta')} word={t('waits')} />
          </>
        }
        not={[t('neverOne'), t('neverTwo'), t('neverThree')]}
      />
      <AskLine id="bs-ask" value={question} onChange={setQuestion} onSubmit={() => toast(question)} />
      <AnswerSheet
        question={t('askQuestion')}
        text={
          <>
            {t('askText')} <LockedFigure>{t('askFig')}</LockedFigure>
            {t('askTail')}
          </>
        }
      >
        <Plates list label={t('askQuestion')}>
          <Plate item s="ok" title={t('askSrc')} state={t('chipOk')} />
        </Plates>
      </AnswerSheet>
    </Panel>
  )
}

/**
 * The time is given twice, once for the lock screen and once for the notification. Change both
 * together, or the message no longer arrives at the moment shown.
 */
export function LockPanel() {
  const t = useWords(galleryWords)
  return (
    <Panel title={t('lock')}>
      <PhoneLockView time="09:12" date="Mo 5.10.">
        <NotificationCard from={t('msgTitle')} time="09:12" app={t('lockApp')}>
          <NotificationText>{t('lockText')}</NotificationText>
          <QuickReplies>
            <Button sm>{t('lockQuick')}</Button>
          </QuickReplies>
        </NotificationCard>
      </PhoneLockView>
    </Panel>
  )
}
