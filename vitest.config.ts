import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    include: ['src/**/*.test.ts', 'packages/*/src/**/*.test.{ts,tsx}', 'scripts/**/*.test.ts'],
    // Each module is loaded once a worker: a test that stubs a global takes it back itself.
    isolate: false,
    // A zone that is neither the firm's nor the one of most servers: nothing may depend on the machine's.
    env: { TZ: 'America/St_Johns' },
  },
})
