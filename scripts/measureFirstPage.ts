import { chromium, type Request } from '@playwright/test'
import { startSandbox } from '../sandbox/server'
import { findBrowser } from './findBrowser'

/**
 * The bytes of script and style that a first visit transfers, compressed as they are on their way,
 * until the holder has something to press.
 */
export const measureFirstPage = async (clientDir: string) => {
  const sandbox = await startSandbox({ port: 0, clientDir })
  const browser = await chromium.launch({ executablePath: await findBrowser() })
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
    const loaded: Request[] = []
    page.on('requestfinished', (request) => {
      if (['script', 'stylesheet'].includes(request.resourceType())) loaded.push(request)
    })
    await page.goto(sandbox.url)
    await page.getByRole('button').first().waitFor()
    const sizes = await Promise.all(loaded.map((request) => request.sizes()))
    return sizes.reduce((sum, { responseBodySize }) => sum + responseBodySize, 0)
  } finally {
    await browser.close()
    await sandbox.close()
  }
}
