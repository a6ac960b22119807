import { defineConfig } from 'vitest/config'
import { readSandboxSettings } from './scripts/settings.js'

const settings = Object.entries(readSandboxSettings())

export default defineConfig({
  // The browser's side of each phone facility: the phone's own needs a phone.
  resolve: {
    extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'],
    alias: { 'react-native': 'react-native-web' },
  },
  test: {
    include: ['{src,sandbox,scripts}/**/*.test.{ts,tsx}'],
    env: Object.fromEntries(
      settings.flatMap(([name, value]) => [
        [name, value],
        [`EXPO_PUBLIC_${name}`, value],
      ]),
    ),
    // Builds run beside the tests and take their share of the machine.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    // The texts load by themselves; a file of quick tests is done before they have come.
    onUnhandledError: ({ name }) => name !== 'EnvironmentTeardownError',
  },
})
