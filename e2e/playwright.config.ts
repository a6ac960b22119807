import { defineConfig } from '@playwright/test'
import { cacheFolder } from '../scripts/cacheFolder'

// Set in the environment, since each worker runs this file again and must use the same folder.
process.env.ROADS_FOLDER ??= cacheFolder('roads')

// The browsers and the simulated phones are in Jordan, so the roads mean its days too.
process.env.TZ = 'Asia/Amman'

export default defineConfig({
  testDir: '.',
  testMatch: '*.road.ts',
  globalSetup: './prepare',
  outputDir: process.env.ROADS_FOLDER,
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: 6,
  // Generous, so that no road fails because the machine is busy.
  timeout: 180_000,
  retries: process.env.CI ? 1 : 0,
  expect: { timeout: 15_000 },
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_FILE ? [['list'], ['json']] : 'list',
  use: {
    launchOptions: { executablePath: process.env.CHROMIUM },
    viewport: { width: 390, height: 844 },
    actionTimeout: 15_000,
    screenshot: 'only-on-failure',
  },
})
