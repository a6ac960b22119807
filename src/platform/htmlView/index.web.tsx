import { View } from 'react-native'
import { pageOf } from './page'
import type { HtmlViewProps } from './types'

/**
 * Copies the `@font-face` rules of the client's page. They are in the page itself: style sheets with an address
 * belong to the browser's extensions, which don't let the client read them.
 */
const fonts = () =>
  [...document.styleSheets]
    .filter(({ href }) => !href)
    .flatMap(({ cssRules }) => [...cssRules])
    .filter((rule) => rule instanceof CSSFontFaceRule)
    .map((rule) => rule.cssText)
    .join('\n')

export const HtmlView = ({ html, title }: HtmlViewProps) => {
  const dir = document.documentElement.dir
  // Firefox doesn't take `'self'` in a sandboxed frame for the client's address.
  const page = { html, title, dir, fonts: fonts(), fontsFrom: location.origin }
  return (
    <View style={{ flex: 1 }}>
      <iframe
        title={title}
        // `allow-same-origin` is needed to load the fonts, the others to open links in new tabs. Scripts
        // stay forbidden.
        sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
        srcDoc={pageOf(page)}
        style={{ border: 0, flex: 1, width: '100%' }}
      />
    </View>
  )
}
