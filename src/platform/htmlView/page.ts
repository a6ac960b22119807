import { AppColors } from '../../shared/colors'
import { ink, space } from '../../shared/theme'
import { GetBoldFont, GetRegularFont } from '../../utils/fonts'

type Page = {
  html: string
  /** Stands above the page already. */
  title: string
  dir: string
  /** The rules that declare the client's fonts. */
  fonts?: string
}

const HEADING = /<h([1-6])\b[^>]*>(.*?)<\/h\1>/is
const plain = (html = '') => html.replace(/<[^>]*>/g, '').trim()

/** The server's texts often begin with their own title. */
function withoutTitle(html: string, title: string) {
  const [heading = '', , text] = HEADING.exec(html) ?? []
  return plain(text) === title.trim() ? html.replace(heading, '') : html
}

/** The server's HTML as a page of its own: no script, no request but for pictures, no way out. */
export const pageOf = ({ html, title, dir, fonts = '' }: Page) => `<!doctype html>
<html dir="${dir}">
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; style-src 'unsafe-inline'; font-src 'self' file:; img-src * data:">
<meta name="viewport" content="width=device-width, initial-scale=1">
<base target="_blank">
<style>
${fonts}
body { margin: ${space.xl}px; color: #1e1e20; font: 15px/1.7 ${GetRegularFont()}; overflow-wrap: anywhere }
h1, h2, h3, h4, h5, h6, b, strong, th { font-family: ${GetBoldFont()}; font-weight: normal }
h1, h2, h3, h4, h5, h6 { color: ${ink.strong} }
ol, ul { padding-inline-start: 24px }
a { color: ${AppColors.outlineBlue} }
img, table { max-width: 100% }
</style>
${withoutTitle(html, title)}`
