/*
 * Stages a conflict between the office's and the phone's version of one offer. The page picks the
 * offer, Comparison sets the versions side by side, and Choice lets a person take the phone's by
 * holding a button. The outcome lives in the decision state inside Choice and no command is run,
 * so the offer record stays as it is.
 */
import {
  Button,
  DecisionActions,
  DecisionStamp,
  EffectList,
  HoldButton,
  HoldHint,
  MainHead,
  Panel,
  useDecision,
  useWords,
} from '@kavold/ui'
import { codeMark, renderCodes } from '../../blocks/codes'
import { useTexts } from '../../blocks/format'
import { SpecimenLine } from '../../blocks/specimen'
import { useSearchId } from '../../browser/selection'
import { titleWords } from '../../browser/titles.i18n'
import { useWorld } from '../../data/react'
import { customerName } from '../../data/records/customers'
import type { Offer } from '../../data/records/offers'
import { ownerOf } from '../../data/records/people'
import { proofCode } from '../../data/values/checksum'
import { stampClock, stampDate } from '../../data/values/dates'
import { Work } from '../../shell/work'
import { conflictOffer } from '../../states/notices'
import { Comparison } from './comparison'
import { conflictWords } from './konflikt.i18n'

/** Shows how two versions of one offer are put before a person. Nothing of it is stored. */
export default function Konflikt() {
  const t = useWords(conflictWords)
  const titles = useWords(titleWords)
  const world = useWorld()
  // There may be no offer to show. The heading then falls back to the page's title, the subtitle
  // is left out, and both blocks below accept undefined.
  const offer = conflictOffer(world, useSearchId('an-0032'))
  const here = titles('konflikt')
  return (
    <Work here={offer ? `${offer.number}, ${here}` : here}>
      <MainHead title={t('title')} sub={offer && t('sub', { customer: customerName(world, offer.customerId) })} />
      <div className="stack">
        <SpecimenLine>{t('example')}</SpecimenLine>
        <Panel>
          <Comparison world={world} offer={offer} />
          <EffectList items={[{ icon: 'lock', text: t('effect') }]} />
          <Choice offer={offer} />
        </Panel>
      </div>
    </Work>
  )
}

/** The stamp for the version of the phone, which holds until the page is left. */
function Choice({ offer }: { readonly offer: Offer | undefined }) {
  const { t, format } = useTexts(conflictWords)
  const world = useWorld()
  // The stamp's date, its clock time and its code are all taken from this one moment, so they
  // agree with each other.
  const { now } = world
  // As long as there is no outcome, the hold button and the link to the offer are shown. Holding
  // decides 'ok', which removes them, and the undo button resets the decision.
  const decision = useDecision()
  // The code is computed from the offer's id and the moment together. Its sentence is translated
  // with codeMark(0) standing where the code belongs, and renderCodes gets this code as the entry
  // at index 0.
  const code = proofCode({ conflict: offer?.id ?? '', at: now })
  return (
    <>
      {!decision.outcome && (
        <>
          <div className="actions">
            <HoldButton icon="pen" hint={t('holdHint')} onStamp={() => decision.decide('ok')}>
              {t('takePhone')}
            </HoldButton>
            <Button to={`/angebot?id=${offer?.id ?? ''}`}>{t('both')}</Button>
          </div>
          <HoldHint />
        </>
      )}
      <DecisionStamp
        d={decision}
        stamp={{
          seal: t('seal'),
          name: t('stampWho', { name: ownerOf(world)?.name }),
          detail: t('stampDetail', { date: format.date(stampDate(now), 'numeric'), time: stampClock(now) }),
          code: renderCodes(t('stampCode', { code: codeMark(0) }), [code]),
        }}
      />
      <DecisionActions d={decision}>
        <Button sm onClick={decision.reset}>
          {t('undo')}
        </Button>
      </DecisionActions>
    </>
  )
}
