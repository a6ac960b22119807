import { join } from 'node:path'
import { buildClient } from './buildClient'
import { root } from './runTool'
import { readSettings } from './settings'

/** Builds the browser client into `dist`. If that fails, says why and ends the process. */
export const buildDist = async () => {
  try {
    const settings = readSettings()
    await buildClient(settings, { folder: join(root, 'dist') })
    return settings
  } catch (error) {
    console.error(`The browser client could not be built.\n${(error as Error).message}`)
    return process.exit(1)
  }
}
