import { defineConfig } from '@playwright/test'
import { cacheFolder } from '../scripts/cacheFolder'

// The workers read this file again and must find the same folder.
process.env.ROADS_FOLDER ??= cacheFolder('roads')

export default defineConfig({
  testDir: '.',
  testMatch: '*.road.ts',
  globalSetup: './prepare',
  outputDir: process.env.ROADS_FOLDER,
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: 6,
  // A machine that is busy elsewhere is no fault of the client.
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
