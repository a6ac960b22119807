import { globSync } from 'node:fs'
import { rename, rm } from 'node:fs/promises'
import { join } from 'node:path'
import { buildOnce } from './buildOnce'
import { root, runTool } from './runTool'

export type PhoneOs = 'android' | 'ios'

/** Stands for the middleware in the script. Each road puts the address of its own there. */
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
 * Builds the script that phones run as `client.js`, readable and with its map, unless there is one
 * of the same sources and settings. It is compiled too, since the engine of phones refuses some of
 * what Node takes.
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
      // More would take every core, and what runs beside it would wait.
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
