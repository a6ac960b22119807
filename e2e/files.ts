import type { Page } from '@playwright/test'

/** One dot. */
const picture = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
)

/** What somebody chooses from the phone's files: a picture, or a PDF where the name says so. */
export const fileNamed = (name: string) =>
  name.endsWith('.pdf')
    ? { name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') }
    : { name, mimeType: 'image/png', buffer: picture }

/** Watches what the page makes of files. What it gives counts those that can still be opened. */
export async function watchFiles(page: Page) {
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
