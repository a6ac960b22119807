import { transform } from '@expo/metro-config/build/transform-worker/transform-worker'
import { getDefaultConfig } from 'expo/metro-config'
import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { expect, test, vi } from 'vitest'
import { root } from './runTool'

/** The modules that the bundler adds to a build because of `navigation/main.ts`. */
const modulesOf = async (isPROD: string) => {
  vi.stubEnv('EXPO_PUBLIC_isPROD', isPROD)
  const file = join(root, 'src/navigation/main.ts')
  const { transformer } = getDefaultConfig(root)
  const made = await transform(transformer, root, file, await readFile(file), {
    type: 'module',
    platform: 'web',
    dev: false,
    minify: false,
    inlinePlatform: true,
    inlineRequires: true,
    unstable_transformProfile: 'default',
  })
  return made.dependencies.map(({ name }) => name)
}

test('production builds leave out the showcase', async () => {
  expect(await modulesOf('')).toContain('../showcase')
  expect(await modulesOf('true')).not.toContain('../showcase')
})
