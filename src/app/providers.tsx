/*
 * Wraps the app in the kit's contexts, so that hooks such as useOverlay and useToast work in
 * whatever is rendered beneath, and gives the kit RouterLink to render its links with.
 */
import { LinkProvider, OverlayProvider, PointProvider, ThemeProvider, ToastProvider } from '@kavold/ui'
import type { ReactNode } from 'react'
import { RouterLink } from '../browser/links'

export function AppProviders({ children }: { readonly children: ReactNode }) {
  return (
    <ThemeProvider>
      <LinkProvider component={RouterLink}>
        <ToastProvider>
          <OverlayProvider>
            <PointProvider>{children}</PointProvider>
          </OverlayProvider>
        </ToastProvider>
      </LinkProvider>
    </ThemeProvider>
  )
}
