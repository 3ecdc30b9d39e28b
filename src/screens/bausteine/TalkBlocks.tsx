/*
 * Shows a message thread, a running call and the assistant's building blocks with sample content.
 * Nothing is sent and no call is made: what the handlers do is raise a toast or change local
 * state. The thread keeps the text of its composer and the call keeps its mute flag, while the
 * assistant panel has no state at all.
 */
import {
  Attachment,
  Button,
  CallBanner,
  CallBar,
  CallButton,
  CallTile,
  CallTiles,
  Composer,
  DayMark,
  Icon,
  IconButton,
  Ladder,
  MessageAttachments,
  MessageEvent,
  MessageHead,
  MessageItem,
  MessageList,
  MessageText,
  Panel,
  Pointer,
  ReminderDraft,
  SlipStep,
  ThreadBox,
  ThreadHead,
  useToast,
  useWords,
  WhoChip,
  WordPairs,
} from '@kavold/ui'
import { useState } from 'react'
import { blockWords } from './blocks.i18n'
import { galleryWords } from './gallery.i18n'

/**
 * The messages are written out one by one to show the variants next to each other: a guest with
 * attachments, an event between messages, an internal note and an own message with an action.
 */
export function ThreadBlocks() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  const toast = useToast()
  // The composer is controlled, so what it shows is this text, and setText has to receive every
  // change for typing to work.
  const [text, setText] = useState('')
  // Submitting shows the typed text in a toast and leaves the message list as it is. The id of the
  // composer has to stay unique on the gallery page, where other inputs are shown too.
  return (
    <ThreadBox>
      <ThreadHead
        title={b('thread')}
        sub="Marlene Fuchs, Café Marlene"
        actions={<IconButton icon="phone" label={b('call')} />}
      />
      <MessageList label={b('thread')}>
        <DayMark>{b('today')}</DayMark>
        <MessageItem who={<WhoChip initials="MF" guest />} rings>
          <MessageHead name="Marlene Fuchs" role={b('customer')} time="08:02" />
          <MessageText>{b('client')}</MessageText>
          <MessageAttachments>
            <Attachment kind="pic" thumb={<Icon name="camera" />} title={b('photo')} small="1,2 MB" />
            <Attachment title="AN-2026-0030.pdf" onClick={() => toast('AN-2026-0030.pdf')} />
          </MessageAttachments>
        </MessageItem>
        <MessageEvent s="none" time="08:40">
          {b('event')}
        </MessageEvent>
        <MessageItem who={<WhoChip initials="JB" />} note>
          <MessageHead name="Jonas Becker" role={b('yourNote')} time="08:51" />
          <MessageText>{b('inside')}</MessageText>
        </MessageItem>
        <MessageItem
          own
          who={<WhoChip initials="EA" me />}
          acts={<IconButton icon="pin-plate" label={t('plateRef')} />}
        >
          <MessageHead name="Elif Aydın" time="09:05" />
          <MessageText>{b('own')}</MessageText>
        </MessageItem>
      </MessageList>
      <Composer
        quiet
        id="bs-composer"
        to={b('reply')}
        value={text}
        onChange={setText}
        onSubmit={() => toast(text)}
        tools={[{ icon: 'attach', label: b('attach'), onClick: () => toast(b('attach')) }]}
      />
    </ThreadBox>
  )
}

export function CallBlocks() {
  const b = useWords(blockWords)
  // A single flag keeps the call button and the own tile in step. One click sets `pressed` to true
  // and turns both icons to `mic-off`; the next click turns them back. The other person's tile has
  // a fixed icon and doesn't follow.
  const [muted, setMuted] = useState(false)
  // The banner starts at 725 seconds, which is 12 minutes and 5 seconds, so it can show a call
  // that has been going on for a while.
  return (
    <Panel title={b('call')}>
      <CallBanner startSeconds={725}>
        <span>Marlene Fuchs</span>
      </CallBanner>
      <CallTiles label={b('call')}>
        <CallTile speaking view="MF" name="Marlene Fuchs" small={b('speaking')} icon="mic" />
        <CallTile cam view={b('camera')} name="Elif Aydın" icon={muted ? 'mic-off' : 'mic'} />
      </CallTiles>
      <CallBar label={b('call')}>
        <CallButton icon={muted ? 'mic-off' : 'mic'} pressed={muted} onClick={() => setMuted(!muted)}>
          {b('mic')}
        </CallButton>
        <CallButton icon="screen">{b('screen')}</CallButton>
        <CallButton icon="hangup" end>
          {b('hangUp')}
        </CallButton>
      </CallBar>
      <p>
        <Pointer>{b('pointing')}</Pointer>
      </p>
    </Panel>
  )
}

/**
 * The face names are values that WhoChip expects, not words for the reader, so they stay as they
 * are in every language. The rungs of the ladder count from 0.
 */
export function AssistantBlocks() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  return (
    <Panel title={b('help')}>
      <div className="actions">
        <WhoChip tuvi face="ruht" size="l" />
        <WhoChip tuvi face="hoert" size="l" />
        <WhoChip tuvi face="denkt" size="l" />
        <WhoChip tuvi face="meldet" size="l" />
        <WhoChip tuvi face="wartet" size="l" />
      </div>
      <div className="actions">
        <Ladder rung={0}>{b('rules')}</Ladder>
        <Ladder rung={1}>{b('checks')}</Ladder>
        <Ladder rung={2}>{b('model')}</Ladder>
      </div>
      <ol>
        <SlipStep state="run" title={b('running')} word={b('runningWord')} />
        <SlipStep state="wait" title={t('stepSend')} word={t('waits')} action={<Button sm>{t('second')}</Button>} />
        <SlipStep state="unk" title={t('plateUnknown')} word={t('unk')} />
      </ol>
      <ReminderDraft label={t('rowThreeState')} template={b('template')} foot={b('draftFoot')}>
        <p>{b('draftText')}</p>
      </ReminderDraft>
      <WordPairs
        words={[
          { label: b('workWord'), word: b('workIs') },
          { label: t('tabOne'), word: t('tabOne') },
        ]}
      />
    </Panel>
  )
}
