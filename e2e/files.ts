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
