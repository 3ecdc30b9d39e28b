import react from '@vitejs/plugin-react'
import { defineConfig } from 'vite'
import { contentPolicy, policyHeaders } from './scripts/vite/content-policy.ts'
import { fontLicences } from './scripts/vite/font-licences.ts'
import { fontPreload } from './scripts/vite/font-preload.ts'
import { layerOrder } from './scripts/vite/layer-order.ts'
import { serviceWorker } from './scripts/vite/service-worker.ts'

/** Packages and fonts ask for their licence in every copy. A plain name: hosts hide folders that begin with a dot. */
const licences = 'licences.txt'

export default defineConfig({
  plugins: [
    react(),
    layerOrder(),
    contentPolicy(),
    fontPreload('hanken-grotesk-latin-wght-normal'),
    fontLicences(licences),
    serviceWorker(),
  ],
  build: {
    target: 'es2023',
    // The policy allows fonts and scripts from the app's own origin only, never from within the page.
    assetsInlineLimit: 0,
    license: { fileName: licences },
    // Apart from the app's own code, so that a release lets browsers keep what it didn't change.
    rolldownOptions: {
      output: {
        codeSplitting: {
          groups: [
            { name: 'framework', test: /node_modules\/(react|react-dom|scheduler|@tanstack)\// },
            { name: 'domain', test: /src\/data\/(values|records|store|rules|sample|repository)\// },
            // What most screens need comes in one file: a first visit asks for half as many.
            { name: 'common', minShareCount: 12 },
          ],
        },
      },
    },
  },
  preview: { port: 4173, headers: policyHeaders },
})
