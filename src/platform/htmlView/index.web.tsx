import { View } from 'react-native'
import { pageOf } from './page'
import type { HtmlViewProps } from './types'

export const HtmlView = ({ html, title, style }: HtmlViewProps) => (
  <View style={style}>
    <iframe
      title={title}
      sandbox=""
      srcDoc={pageOf(html, document.documentElement.dir)}
      style={{ border: 0, flex: 1, width: '100%' }}
    />
  </View>
)
