import { buildClient } from '../scripts/buildClient'
import { findBrowser } from '../scripts/findBrowser'
import { readSandboxSettings } from '../scripts/settings'

/** Builds the client and finds the browser. The roads get both through the environment. */
const prepare = async () => {
  const settings = readSandboxSettings()
  // `npm test` sets `CLIENT_DIR` to a production build. Roads that are run alone use a faster build.
  const client = process.env.CLIENT_DIR ?? buildClient(settings, { isQuick: true })
  const [CHROMIUM, CLIENT_DIR] = await Promise.all([findBrowser(), client])
  Object.assign(process.env, settings, { CHROMIUM, CLIENT_DIR })
}

export default prepare
