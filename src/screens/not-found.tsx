import { Button, MainHead, useWords } from '@kavold/ui'
import { useEffect } from 'react'
import { landingTarget, publicSite } from '../browser/public-site'
import { PlainShell } from '../shell/plain-shell'
import { notFoundWords } from './not-found.i18n'

/** For a path that names no screen. The landing paths among them go on to the public site. */
export function NotFound() {
  const t = useWords(notFoundWords)
  useEffect(() => {
    const { pathname, search, hash } = window.location
    const target = landingTarget(pathname, '/', search, hash, publicSite)
    if (target !== undefined) window.location.replace(target)
  }, [])
  return (
    <PlainShell asIs>
      <div className="main">
        <MainHead
          title={t('title')}
          sub={t('sub')}
          actions={
            <Button kind="primary" to="/start">
              {t('home')}
            </Button>
          }
        />
      </div>
    </PlainShell>
  )
}
