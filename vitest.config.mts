import { defineConfig } from 'vitest/config'
import { readSandboxSettings } from './scripts/settings.js'

const settings = Object.entries(readSandboxSettings())

export default defineConfig({
  // Tests use the browser's version of each phone facility, since the other one needs native code.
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
    // Generous, since `npm test` runs the builds at the same time.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    // The texts load asynchronously, and a file with fast tests may end before that.
    onUnhandledError: ({ name }) => name !== 'EnvironmentTeardownError',
  },
})
