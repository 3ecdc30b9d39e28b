/*
 * Renders the draft as the mail that would carry the link, and sends nothing. Two sources of words
 * meet here: the envelope lines come from the folder's words, while subject, body and foot come
 * from doc, with its language and date format.
 */
import { useWords } from '@kavold/ui'
import { familyHost } from '../../browser/public-site'
import { formalSalutation, salutationByName } from '../../data/records/letters'
import { ownerOf } from '../../data/records/people'
import type { World } from '../../data/records/world'
import { MailPreview } from '../../documents/mail-preview'
import { useDoc } from '../../documents/sheet/use-doc'
import { folderWords } from '../folder.i18n'
import type { ShareDraft } from './share-draft'

/** The mail that brings the link, as it goes out. */
export function ShareMail({ world, draft }: { readonly world: World; readonly draft: ShareDraft }) {
  const t = useWords(folderWords)
  const doc = useDoc(world)
  const { workspace, customers } = world
  const { recipient, request, again, papers, validUntil } = draft
  // The request's tender goes before that of a repeated share, just as the dialog leaves the
  // repeated one out when a request is answered.
  const about = request?.about ?? again?.about
  // A typed stranger belongs to no customer and is greeted by name alone.
  const customer = customers.get(recipient?.customerId)
  const name = recipient?.name ?? ''
  const facts = {
    greeting: customer ? formalSalutation(customer, doc.lang, name) : salutationByName(name, doc.lang),
    n: papers.length,
    until: doc.format.date(validUntil, 'numeric'),
    owner: ownerOf(world)?.name,
  }
  return (
    <MailPreview
      envelope={[
        t('mailTo', { address: recipient?.email }),
        t('mailFrom', { firm: workspace.name, address: workspace.firm.email }),
      ]}
      doc={doc}
      subject={doc.t(about ? 'mailShareSubjectAbout' : 'mailShareSubject')}
      foot={
        <>
          {doc.t('mailShareFoot')}. <span className="mono">{folderHost(workspace.name)}/m/…</span>
        </>
      }
    >
      {about
        ? doc.t(request ? 'mailShareBodyRequested' : 'mailShareBodyAbout', { ...facts, about: doc.format.text(about) })
        : doc.t('mailShareBody', facts)}
    </MailPreview>
  )
}

/**
 * The first word of the firm's name, in lower case, becomes the subdomain: "Holz und Dach" gives
 * "holz".
 */
const folderHost = (firm: string) => `${firm.split(' ', 1)[0]?.toLowerCase()}.${familyHost}`
