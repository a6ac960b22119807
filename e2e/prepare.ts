import { buildClient } from '../scripts/buildClient'
import { findBrowser } from '../scripts/findBrowser'
import { readSandboxSettings } from '../scripts/settings'

/** What all roads share; they find it in their environment. */
const prepare = async () => {
  const settings = readSandboxSettings()
  const [CHROMIUM, CLIENT_DIR] = await Promise.all([findBrowser(), buildClient(settings)])
  Object.assign(process.env, settings, { CHROMIUM, CLIENT_DIR })
}

export default prepare
