import { WebView } from 'react-native-webview'
import { isRTL } from '../../i18n'
import { pageOf } from './page'
import type { HtmlViewProps } from './types'

export const HtmlView = ({ html, title, style }: HtmlViewProps) => (
  <WebView
    source={{ html: pageOf(html, isRTL() ? 'rtl' : 'ltr') }}
    accessibilityLabel={title}
    style={style}
    javaScriptEnabled={false}
    domStorageEnabled={false}
    allowFileAccess={false}
    setSupportMultipleWindows={false}
    // Whatever the list leaves out, the view would open in the phone's browser by itself.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url }) => url === 'about:blank'}
  />
)
