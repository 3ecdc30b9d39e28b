import react from '@vitejs/plugin-react'
import { defineConfig } from 'vite'
import { contentPolicy } from './scripts/vite/content-policy.ts'
import { fontPreload } from './scripts/vite/font-preload.ts'
import { serviceWorker } from './scripts/vite/service-worker.ts'

export default defineConfig({
  plugins: [react(), contentPolicy(), fontPreload('hanken-grotesk-latin-wght-normal'), serviceWorker()],
  build: {
    target: 'es2023',
    // The policy allows fonts and scripts from the app's own origin only, never from within the page.
    assetsInlineLimit: 0,
  },
  preview: { port: 4173 },
})
