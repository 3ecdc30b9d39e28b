/*
 * Puts together the editor for the firm's public page: panels on one side, a preview on the other.
 * One editor object is created here and handed to the header's buttons, the editing panels and the
 * preview, so they work on the same draft. Notices appear when the user may only read and when the
 * page has not been published yet.
 */
import { Button, MainHead, Notice, useWords } from '@kavold/ui'
import { DiscardEdits } from '../../blocks/discard-edits'
import { useWorld } from '../../data/react'
import { isPublished } from '../../data/views/profile/profile'
import { Work } from '../../shell/work'
import { FormPanel } from './form-panel'
import { HeadPanel } from './head-panel'
import { AreasPanel, ServicesPanel } from './offering-panels'
import { profileEditorWords } from './profile-editor.i18n'
import { ProfilePreview } from './profile-preview'
import { ProofsPanel } from './proofs-panel'
import { ReachPanel } from './reach-panel'
import { type ProfileEditor, useProfileEditor } from './use-profile-editor'
import './profil.css'

/** Edits the firm's public page beside a true preview of it. */
export default function Profil() {
  const t = useWords(profileEditorWords)
  const world = useWorld()
  // Create it once and only here; a second call in a panel would not be sure to share this draft.
  const editor = useProfileEditor(world)
  // Looks at the stored profile, not the draft, so unsaved edits don't affect the notice or the
  // publish button's wording.
  const isLive = isPublished(world.profile)
  const panel = { world, editor }
  return (
    <Work>
      <MainHead
        title={t('title')}
        sub={t('sub', { firm: world.workspace.name })}
        actions={<EditorActions editor={editor} isLive={isLive} />}
      />
      {editor.isReadOnly && (
        <Notice quiet title={t('needSend')}>
          <p>{t('papersNeedRight')}</p>
        </Notice>
      )}
      {!isLive && (
        <Notice quiet s="wait" title={t('notLive')}>
          <p>{t('notLiveText')}</p>
        </Notice>
      )}
      <div className="cols profile-editor">
        <div className="stack">
          <HeadPanel {...panel} />
          <ServicesPanel {...panel} />
          <AreasPanel {...panel} />
          <ProofsPanel world={world} />
          <ReachPanel {...panel} />
          <FormPanel {...panel} />
        </div>
        <ProfilePreview {...panel} />
      </div>
    </Work>
  )
}

/**
 * Saving and publishing are enabled separately, by canSave and canPublish. Discarding is offered
 * only while there is something to save. A change count of 0 is turned into undefined, so the
 * publish button gets no count at all instead of a zero.
 */
function EditorActions({ editor, isLive }: { readonly editor: ProfileEditor; readonly isLive: boolean }) {
  const t = useWords(profileEditorWords)
  return (
    <>
      <Button icon="eye" to="/profilseite">
        {t('view')}
      </Button>
      <Button disabled={!editor.canSave} onClick={editor.save}>
        {t('saveDraft')}
      </Button>
      <Button
        kind="primary"
        icon="globe"
        count={editor.changeCount || undefined}
        disabled={!editor.canPublish}
        onClick={editor.publish}
      >
        {t(isLive ? 'publish' : 'publishFirst')}
      </Button>
      {editor.canSave && <DiscardEdits {...editor} />}
    </>
  )
}
