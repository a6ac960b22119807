import { globSync } from 'node:fs'
import { rename, rm } from 'node:fs/promises'
import { join } from 'node:path'
import { buildOnce } from './buildOnce'
import { root, runTool } from './runTool'

export type PhoneOs = 'android' | 'ios'

/** Placeholder for the middleware's URL in the script. Each road replaces it by that of its own sandbox. */
export const MIDDLEWARE = 'http://middleware'

const systems: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
}
const compiler = join(
  root,
  'node_modules/hermes-compiler/hermesc',
  systems[process.platform] ?? 'linux64-bin/hermesc',
)

/**
 * Builds the client for phones as `client.js`, not minified and with a source map, unless there is a build of
 * the same sources and settings. The script is also compiled once with Hermes, the phones' JavaScript engine,
 * to find syntax that Node accepts and Hermes doesn't.
 */
export const buildPhone = (os: PhoneOs, settings: Record<string, string>) => {
  const env = Object.fromEntries(
    Object.entries(settings).map(([name, value]) => [
      name,
      value.startsWith('/') ? MIDDLEWARE + value : value,
    ]),
  )
  return buildOnce({
    kind: os,
    settings: env,
    async make(made) {
      console.log(`Building the client for ${os}…`)
      const readable = ['--dev', '--no-minify', '--no-bytecode', '--source-maps']
      // By default the bundler uses all cores, which would slow down the checks that run at the same time.
      const options = ['--platform', os, '--output-dir', made, '--max-workers', '3']
      await runTool('expo', ['export', ...options, ...readable], { env })
      const [script] = globSync(join(made, '_expo/static/js', os, '*.js'))
      const client = join(made, 'client.js')
      await rename(script!, client)
      await rename(`${script}.map`, `${client}.map`)
      const compiled = join(made, 'client.hbc')
      await runTool(compiler, ['-emit-binary', '-w', '-out', compiled, client])
      await rm(compiled)
    },
  })
}
