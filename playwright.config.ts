import { defineConfig } from '@playwright/test'

// Where its own port is taken, the preview of `npm start` moves up from 4173, never down to here.
const port = Number(process.env.PORT ?? 4172)

export default defineConfig({
  testDir: 'tests',
  fullyParallel: true,
  workers: 4,
  // The longest road takes a tenth of that. On a machine with ten times the work it takes all the longer.
  timeout: 240_000,
  expect: { timeout: 45_000 },
  reporter: 'list',
  use: {
    baseURL: `http://localhost:${port}`,
    timezoneId: 'America/St_Johns',
    locale: 'en-GB',
    trace: 'retain-on-failure',
    launchOptions: { executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' },
  },
  webServer: {
    command: `npx vite preview --port ${port} --strictPort --bypass-lock`,
    port,
    // Another one may serve another build.
    reuseExistingServer: false,
  },
})
