/*
 * Lets a person choose the size and the template of the workspace and stores both on the way to
 * the next step. The choice lives in local state, which the segments and packs change and
 * ChosenTemplate previews. Nothing reaches the workspace until the primary button hands both
 * values to the function from useNext, which runs the setup command if needed and then moves on.
 */
import { Button, Icon, MainHead, Packs, useToast, useWords, Wordmark } from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { Segments } from '../../blocks/segments'
import { SetupSteps, useSetupProgress } from '../../blocks/setup-steps'
import { useGo } from '../../browser/links'
import { useRun, useWorld } from '../../data/react'
import { PlainShell } from '../../shell/plain-shell'
import { ChosenTemplate } from './chosen-template'
import { setupWords } from './setup.i18n'
import { templateById, workspaceTemplates } from './workspace-templates'
import './setup.css'

/** The first step of a new workspace: who works, and from which template. */
export default function Einrichten() {
  const { t, format } = useTexts(setupWords)
  const workspace = useWorld((world) => world.workspace)
  // The stored size is only the starting value: later changes of the workspace don't overwrite
  // what the person has picked here.
  const [size, setSize] = useState(workspace.size)
  // Kept as a plain string, wider than the template ids, so whoever uses it goes through
  // templateById first.
  const [templateId, setTemplateId] = useState<string>(workspace.template)
  const next = useNext()
  return (
    <PlainShell>
      <div className="setup">
        <div className="setup-top">
          <Wordmark product="parvi" large />
          <Button sm kind="quiet" to="/start">
            {t('later')}
          </Button>
        </div>
        <SetupSteps current={1} />
        <MainHead
          look="saves"
          title={t('title')}
          sub={t('sub')}
          actions={
            <Button kind="primary" onClick={() => next(size, templateId)}>
              {t('next')}
            </Button>
          }
        />
        <div>
          <div className="dayrule sizebar">
            <span className="lab">
              <Icon name="person" />
              {t('sizeLabel')}
            </span>
            <Segments
              label={t('sizeGroup')}
              options={[
                { value: 'alone', text: t('sizeAlone') },
                { value: 'team', text: t('sizeTeam') },
              ]}
              chosen={size}
              onChoose={setSize}
            />
            <span className="small muted">{t(size === 'team' ? 'sizeTeamNote' : 'sizeAloneNote')}</span>
          </div>
          <div className="cols wide-left">
            <Packs
              packs={workspaceTemplates.map(({ id, icon, kinds }) => ({
                id,
                icon,
                title: t(`tpl_${id}`),
                meta: format.text(kinds),
              }))}
              value={templateId}
              onChange={setTemplateId}
            />
            <ChosenTemplate template={templateById(templateId)} size={size} workspace={workspace} />
          </div>
        </div>
      </div>
    </PlainShell>
  )
}

/** Stores what was chosen, if it is new, and leads on to the letterhead. */
function useNext() {
  // The hooks run here during render, and the returned function uses their results later, on the
  // click.
  const t = useWords(setupWords)
  const workspace = useWorld((world) => world.workspace)
  const run = useRun()
  const toast = useToast()
  const go = useGo()
  const [, setUnderway] = useSetupProgress()
  // Both ways out of the step share this, so the progress is marked whether or not something had
  // to be stored.
  const goOn = () => {
    setUnderway(() => true)
    go({ to: '/vorlagen' })
  }
  return async (size: typeof workspace.size, templateId: string) => {
    // With alone and craft stored, choosing the same two only shows a toast and moves on, while
    // team and craft runs the command.
    if (size === workspace.size && templateId === workspace.template) {
      toast(t('appliedSame'))
      goOn()
      return
    }
    // Narrows the string to a real template id, for the command as well as for the tpl_ word.
    const { id: template } = templateById(templateId)
    const sizeWord = t(size === 'team' ? 'sizeTeam' : 'sizeAlone')
    const applied = await run(({ commands }) => commands.setup.apply({ size, template }), {
      say: t('applied', { template: t(`tpl_${template}`), size: sizeWord }),
    })
    // Without a result from the command the person stays on this step, with the choice still on
    // screen.
    if (applied) goOn()
  }
}
