import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { withLock } from './lock'
import { runTool } from './runTool'

// In order of preference: the headless shell drives the roads twice as fast as a full browser.
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
]
const onMac = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'

const installed = () => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const folders = (process.env.PATH ?? '').split(delimiter)
  const places = names.flatMap((name) => folders.map((folder) => join(folder, name)))
  return [...places, onMac].find(existsSync)
}

/** Finds the Chromium or Chrome for the roads. If there is none, it is installed, on Debian as root. */
export const findBrowser = async () => {
  const found = installed()
  if (found) return found
  const help = 'Install Chromium or Chrome, or say where it is: CHROMIUM=/path/to/it npm test'
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get'))
    throw new Error(`There is no browser to test in. ${help}`)
  return withLock('browser', async () => {
    const before = installed()
    if (before) return before
    console.log('Installing a browser (chromium)…')
    const env = { DEBIAN_FRONTEND: 'noninteractive' }
    try {
      await runTool('apt-get', ['update'], { env })
      const browser = 'chromium-headless-shell'
      await runTool('apt-get', ['install', '-y', '--no-install-recommends', browser], { env })
    } catch (error) {
      throw new Error(`Chromium could not be installed. ${help}\n${(error as Error).message}`)
    }
    return installed()!
  })
}
