/*
 * Shows a person's hints in a drawer, sorted under one tab per group, and marks them as read.
 * HintsDrawer derives the hints from the world, takes the keys already read from the stand and
 * hands each HintRow a plain flag. Reading goes back through repository.markHintsRead, either for
 * the whole list from the foot of the drawer or for the one hint whose action is followed.
 */
import {
  Button,
  buttonClass,
  classNames,
  Drawer,
  Link,
  Overlay,
  StatusLight,
  TabPanel,
  Tabs,
  useOverlay,
  useToast,
  useWords,
  wholeCodes,
} from '@kavold/ui'
import { useState } from 'react'
import { useFormat } from '../blocks/format'
import { useGo } from '../browser/links'
import { usePerson, useRepository, useStand, useWorld } from '../data/react'
import { stampDate } from '../data/values/dates'
import { type Hint, type HintGroup, hintGroups } from '../data/views/hints/hint-kinds'
import { deriveHints, hintsForPerson } from '../data/views/hints/hints'
import { hintText } from './hint-text'
import { hintWords } from './hints.i18n'
import { systemOverlayWords } from './system.i18n'
import './overlays.css'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-hints': undefined
  }
}

/**
 * The satisfies clause ties this to HintGroup: a new group without a word fails to compile, while
 * as const keeps the literal word names for t.
 */
const groupWords = {
  wait: 'groupWait',
  due: 'groupDue',
  in: 'groupIn',
  sys: 'groupSys',
} as const satisfies Record<HintGroup, string>

/** What the bell has collected for the person. */
export function HintsOverlay() {
  return (
    <Overlay id="ov-hints" kind="right">
      <HintsDrawer />
    </Overlay>
  )
}

function HintsDrawer() {
  const t = useWords(systemOverlayWords)
  const { close } = useOverlay()
  const toast = useToast()
  const repository = useRepository()
  const personId = usePerson()
  const person = useWorld((world) => world.people.get(personId))
  const hints = hintsForPerson(useWorld(deriveHints), person)
  // Without a stand no key counts as read.
  const read = useStand()?.readHints ?? []
  // The drawer starts on the group wait, even when that one is empty and others are not.
  const [shown, setShown] = useState<string>('wait')
  // Serves the tab counts, the empty line and the rows alike, so they can't disagree.
  const inGroup = (group: HintGroup) => hints.filter((hint) => hint.group === group)

  const markAllRead = async () => {
    // Takes the keys from every group, not just the tab in view. The toast waits until the
    // repository has resolved.
    await repository.markHintsRead(hints.map((hint) => hint.key))
    toast(t('allReadToast'))
  }

  return (
    <Drawer
      className="hints"
      title={t('hintsTitle')}
      foot={
        <div className="actions">
          <Button sm kind="quiet" onClick={markAllRead}>
            {t('allRead')}
          </Button>
          <Link to="/hinweise-einstellungen" className={buttonClass('quiet', true)} onClick={close}>
            {t('toSettings')}
          </Link>
        </div>
      }
    >
      <Tabs
        prefix="hp"
        label={t('hintsByKind')}
        tabs={hintGroups.map((group) => ({ id: group, label: t(groupWords[group]), count: inGroup(group).length }))}
        value={shown}
        onChange={setShown}
      />
      {hintGroups.map((group) => (
        <TabPanel key={group} prefix="hp" id={group} value={shown}>
          {inGroup(group).length === 0 && <p className="meta">{t('hintsNone')}</p>}
          {inGroup(group).map((hint) => (
            <HintRow key={hint.key} hint={hint} read={read.includes(hint.key)} />
          ))}
        </TabPanel>
      ))}
    </Drawer>
  )
}

/**
 * A hint without an action gets no button, so in this drawer only the button in the foot can mark
 * it as read.
 */
function HintRow({ hint, read }: { readonly hint: Hint; readonly read: boolean }) {
  const today = useWorld((world) => stampDate(world.now))
  const { title, meta, action } = hintText(hint, useWords(hintWords), useFormat(), today)
  const repository = useRepository()
  const { close } = useOverlay()
  const go = useGo()
  const follow = () => {
    // Isn't awaited, so the drawer closes and the target opens without waiting for the write.
    void repository.markHintsRead([hint.key])
    close()
    go(hint.target)
  }
  return (
    <div className={classNames('hint', read && 'is-read')}>
      <StatusLight s={hint.s} />
      <b>{wholeCodes(title)}</b>
      <span className="meta">{wholeCodes(meta)}</span>
      {action && (
        <div className="acts">
          <Button sm onClick={follow}>
            {action}
          </Button>
        </div>
      )}
    </div>
  )
}
