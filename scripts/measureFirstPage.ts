import { chromium, type Request } from '@playwright/test'
import { openSandbox } from '../e2e/sandbox'
import { home, signIn } from '../e2e/signIn'
import { findBrowser } from './findBrowser'

/**
 * Measures a first visit: the compressed size of scripts and styles until the first button appears, and the
 * number of these files until the home page.
 */
export const measureFirstPage = async (clientDir: string) => {
  const sandbox = await openSandbox(clientDir)
  const browser = await chromium.launch({ executablePath: await findBrowser() })
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' })
    const loaded: Request[] = []
    page.on('requestfinished', (request) => {
      if (['script', 'stylesheet'].includes(request.resourceType())) loaded.push(request)
    })
    await page.goto(sandbox.url)
    await page.getByRole('button').first().waitFor()
    const sizes = await Promise.all(loaded.map((request) => request.sizes()))
    const bytes = sizes.reduce((sum, { responseBodySize }) => sum + responseBodySize, 0)

    await signIn(page, sandbox)
    await home(page).waitFor()
    return { kilobytes: Math.round(bytes / 1000), files: loaded.length }
  } finally {
    await browser.close()
    await sandbox.close()
  }
}
