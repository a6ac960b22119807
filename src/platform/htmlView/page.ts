import { AppColors } from '../../shared/colors'
import { ink, space } from '../../shared/theme'
import { GetBoldFont, GetRegularFont } from '../../utils/fonts'

type Page = {
  html: string
  /** Already shown above the page, so a heading in the HTML that repeats it is removed. */
  title: string
  dir: string
  /** `@font-face` rules of the client's fonts, and where their files lie. */
  fonts?: string
  fontsFrom?: string
}

const HEADING = /<h([1-6])\b[^>]*>(.*?)<\/h\1>/is
const plain = (html = '') =>
  html
    .replace(/<[^>]*>/g, '')
    .trim()
    .toLowerCase()

/** The server's HTML often begins with the title that the screen already shows. */
function withoutTitle(html: string, title: string) {
  const [heading = '', , text] = HEADING.exec(html) ?? []
  return plain(text) === plain(title) ? html.replace(heading, '') : html
}

/** Wraps the server's HTML in a page that runs no script and loads nothing but pictures. */
export const pageOf = ({ html, title, dir, fonts = '', fontsFrom = '' }: Page) => `<!doctype html>
<html dir="${dir}">
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; style-src 'unsafe-inline'; font-src ${fontsFrom}; img-src * data:">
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
