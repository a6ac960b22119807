const signs: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', nbsp: ' ' }

/**
 * Converts a short piece of HTML to plain text, with paragraphs and list items on lines of their
 * own.
 */
export const htmlText = (html: string) =>
  html
    .replace(/<(script|style)[^]*?<\/\1>/gi, '')
    .replace(/\s+/g, ' ')
    .replace(/<li[^>]*>/gi, '\n• ')
    .replace(/<(br|\/p|\/div|\/h\d)[^>]*>/gi, '\n')
    .replace(/<[^>]*>/g, '')
    .replace(/&#(\d+);/g, (_, code: string) => String.fromCodePoint(Number(code)))
    .replace(/&(\w+);/g, (whole, name: string) => signs[name] ?? whole)
    .replace(/ *\n */g, '\n')
    .trim()
