import type { Page } from '@playwright/test'

/** A PNG of one pixel. */
const picture = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
)

/** A file for a file dialog: a PDF if the name ends with ".pdf", otherwise a picture. */
export const testFile = (name: string) =>
  name.endsWith('.pdf')
    ? { name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') }
    : { name, mimeType: 'image/png', buffer: picture }

/** Tracks the page's object URLs. The function returned gives the number of those that are still valid. */
export async function trackObjectUrls(page: Page) {
  const files = await page.evaluateHandle(() => {
    const open = new Set<string>()
    const { createObjectURL, revokeObjectURL } = URL
    URL.createObjectURL = (file) => {
      const address = createObjectURL(file)
      open.add(address)
      return address
    }
    URL.revokeObjectURL = (address) => {
      open.delete(address)
      revokeObjectURL(address)
    }
    return open
  })
  return () => files.evaluate(({ size }) => size)
}
