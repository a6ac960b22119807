import { buildClient } from '../scripts/buildClient'
import { findBrowser } from '../scripts/findBrowser'
import { readSandboxSettings } from '../scripts/settings'

/** What all roads share; they find it in their environment. */
const prepare = async () => {
  const settings = readSandboxSettings()
  // The tests bring the client as it is published; whoever drives a road alone waits less.
  const client = process.env.CLIENT_DIR ?? buildClient(settings, { isQuick: true })
  const [CHROMIUM, CLIENT_DIR] = await Promise.all([findBrowser(), client])
  Object.assign(process.env, settings, { CHROMIUM, CLIENT_DIR })
}

export default prepare
