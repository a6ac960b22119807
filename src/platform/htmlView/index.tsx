import { WebView } from 'react-native-webview'
import { isRTL } from '../../i18n'
import { GetBoldFont, GetRegularFont } from '../../utils/fonts'
import { device } from '../device'
import { links } from '../links'
import { pageOf } from './page'
import type { HtmlViewProps } from './types'

const ASSETS = 'file:///android_asset/'

/** For Android only: a web view on iOS finds the app's fonts by name, one on Android needs their files. */
const fonts = () =>
  [GetRegularFont(), GetBoldFont()]
    .map((name) => `@font-face { font-family: ${name}; src: url(${ASSETS}fonts/${name}.ttf) }`)
    .join('\n')

export function HtmlView({ html, title }: HtmlViewProps) {
  const isAndroid = device.os === 'android'
  const dir = isRTL() ? 'rtl' : 'ltr'
  const page = { html, title, dir, ...(isAndroid && { fonts: fonts(), fontsFrom: 'file:' }) }
  return (
    <WebView
      source={{ html: pageOf(page), baseUrl: isAndroid ? ASSETS : undefined }}
      accessibilityLabel={title}
      style={{ flex: 1 }}
      javaScriptEnabled={false}
      domStorageEnabled={false}
      allowFileAccess={false}
      setSupportMultipleWindows={false}
      // The web view opens addresses that are not in this list in the phone's browser, without calling
      // `onShouldStartLoadWithRequest`.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        if (/^(https|mailto|tel):/.test(url)) void links.open(url).catch(() => {})
        return url === 'about:blank'
      }}
    />
  )
}
