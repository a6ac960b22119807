import { mkdirSync, readdirSync, rmSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { root } from './runTool'

const day = 24 * 60 * 60 * 1000

/** Creates an empty folder for this process in `.cache/<kind>`, and deletes folders there older than a day. */
export const cacheFolder = (kind: string) => {
  const parent = join(root, '.cache', kind)
  const own = join(parent, String(process.pid))
  rmSync(own, { recursive: true, force: true })
  mkdirSync(own, { recursive: true })
  for (const name of readdirSync(parent)) {
    const age = Date.now() - (statSync(join(parent, name), { throwIfNoEntry: false })?.mtimeMs ?? 0)
    if (age > day) rmSync(join(parent, name), { recursive: true, force: true })
  }
  return own
}
