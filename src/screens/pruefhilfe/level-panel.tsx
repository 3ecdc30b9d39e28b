/*
 * Lets the owner set the assistant's level and shows whether the language model has consent.
 * Choosing a level runs setLevel only; consent is given in the overlay that ConsentMissing opens
 * and withdrawn from ConsentGiven. Which of the two notices appears depends on the consent alone,
 * whatever the level. The panel keeps no copy of either value, but shows what the world it gets
 * contains.
 */
import { Button, Chip, EffectList, type IconName, Notice, Panel, useOverlay, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { Segments } from '../../blocks/segments'
import { useRun } from '../../data/react'
import { type AssistLevel, type AssistSettings, assistLevels } from '../../data/records/workspace'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { checkAidWords } from './check-aid.i18n'

interface LevelPanelProps {
  readonly world: World
  readonly isOwner: boolean
}

/** How far the assistant may climb, and the consent that its last step needs. */
export function LevelPanel({ world, isOwner }: LevelPanelProps) {
  const t = useWords(checkAidWords)
  const run = useRun()
  // The two can disagree: the level 'tuvi' without consent is possible, and gives the chip its
  // waiting look. Any other combination shows as ok.
  const { level, consent } = world.workspace.assist
  // The message is worded with next, because level still holds the old value in this render.
  const choose = (next: AssistLevel) =>
    run(({ commands }) => commands.assist.setLevel(next), { say: t('levelSaid', { level: t(`level_${next}`) }) })
  // Name and text are separate words so that only the name is set in bold.
  const explain = (icon: IconName, name: string, text: string) => ({
    icon,
    text: (
      <>
        <b>{name}</b>: {text}
      </>
    ),
  })
  return (
    <Panel
      title={t('levelTitle')}
      sub={
        <Chip icon="check" s={level === 'tuvi' && !consent ? 'wait' : 'ok'}>
          {t(`levelChip_${level}`)}
        </Chip>
      }
    >
      <Segments
        label={t('levelGroup')}
        options={assistLevels.map((value) => ({ value, text: t(`level_${value}`) }))}
        chosen={level}
        disabled={!isOwner}
        onChoose={choose}
      />
      <EffectList
        items={[
          explain('shield', t('effectRulesName'), t('effectRules')),
          explain('radar', t('effectChecksName'), t('effectChecks')),
          explain('tuvi', t('effectTuviName'), t('effectTuvi')),
        ]}
      />
      {consent ? (
        <ConsentGiven consent={consent} world={world} isOwner={isOwner} />
      ) : (
        <ConsentMissing isOwner={isOwner} />
      )}
      {!isOwner && <p className="small muted">{t('consentOnlyOwner')}</p>}
    </Panel>
  )
}

/**
 * Anyone but the owner sees the same notice without its button, and LevelPanel adds a line that
 * explains why.
 */
function ConsentMissing({ isOwner }: Pick<LevelPanelProps, 'isOwner'>) {
  const t = useWords(checkAidWords)
  // The click only opens the sheet; consent comes from the hold there, so closing the sheet
  // changes nothing.
  const { open } = useOverlay()
  return (
    <Notice
      quiet
      s="wait"
      title={t('consentNoneTitle')}
      actions={
        isOwner && (
          <Button sm kind="primary" onClick={() => open('ov-zustimmung')}>
            {t('consentGive')}
          </Button>
        )
      }
    >
      <p>{t('consentNoneText')}</p>
    </Notice>
  )
}

interface ConsentGivenProps extends LevelPanelProps {
  /**
   * LevelPanel renders ConsentGiven only after testing the consent, and this type carries the
   * result along, so by, at and code can be read without another check.
   */
  readonly consent: NonNullable<AssistSettings['consent']>
}

function ConsentGiven({ consent: { by, at, code }, world, isOwner }: ConsentGivenProps) {
  const { t, format } = useTexts(checkAidWords)
  const run = useRun()
  // The consent stores only an id. If nobody is found for it, the sentence gets undefined for name
  // and title, while date and code still show.
  const person = world.people.get(by)
  // Runs at a plain click, while giving consent takes a hold. Once the world has no consent left,
  // LevelPanel shows ConsentMissing in place of this notice.
  const withdraw = () => run(({ commands }) => commands.assist.withdrawConsent(), { say: t('consentWithdrawn') })
  return (
    <Notice
      quiet
      title={t('consentTitle')}
      actions={
        isOwner && (
          <Button sm onClick={withdraw}>
            {t('consentWithdraw')}
          </Button>
        )
      }
    >
      <p>
        {t('consentText', {
          name: person?.name,
          title: person && format.text(person.title),
          date: format.date(stampDate(at), 'numeric'),
        })}
      </p>
      <p className="small muted">{t('consentCode', { code })}</p>
    </Notice>
  )
}
