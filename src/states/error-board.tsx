/*
 * Shows the error state of a screen: a notice that names the screen and the time, with the next
 * steps, and the technical details folded away below. Nothing is passed in about a failure; the
 * words come from `stateWords`, the name from the current screen and the time from the world's own
 * clock.
 */
import { Button, Icon, KeyValueRows, MainHead, Notice, useToast, useWords } from '@kavold/ui'
import { useScreen } from '../browser/place'
import { titleWords } from '../browser/titles.i18n'
import { useWorld } from '../data/react'
import { stampClock } from '../data/values/dates'
import './states.css'
import { stateWords } from './states.i18n'

/** Says what happened, what arrived all the same, and what to do next. */
export function ErrorBoard({ heading = true }: { readonly heading?: boolean }) {
  const t = useWords(stateWords)
  const toast = useToast()
  const screen = useScreen()
  // Goes into the heading and into the title of the notice, so the screen is still named when
  // `heading` is off.
  const title = useWords(titleWords)(screen)
  const time = stampClock(useWorld((world) => world.now))
  // On `start` the button to `/start` is left out, as it would lead to the screen already shown.
  return (
    <>
      {heading && <MainHead title={title} />}
      <Notice role="alert" icon="alert" title={t('errorTitle', { screen: title })}>
        <p>{t('errorWhat', { time })}</p>
        <p>{t('errorArrived')}</p>
        <p>{t('errorNext')}</p>
        <div className="actions">
          <Button kind="primary" onClick={() => toast(t('errorRetried'))}>
            {t('errorRetry')}
          </Button>
          {screen !== 'start' && <Button to="/start">{t('errorToStart')}</Button>}
        </div>
        <details className="tech">
          <summary>
            <Icon name="chev" />
            {t('errorTech')}
          </summary>
          <KeyValueRows
            rows={[
              { dt: t('errorTechRoute'), dd: `/${screen}`, mono: true },
              { dt: t('errorTechAnswer'), dd: t('errorTechNone') },
            ]}
          />
        </details>
      </Notice>
    </>
  )
}
