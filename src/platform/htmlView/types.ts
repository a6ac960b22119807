import type { StyleProp, ViewStyle } from 'react-native'

/** Shows HTML from the server. It can't run scripts or access the client's data. */
export type HtmlViewProps = { html: string; title: string; style?: StyleProp<ViewStyle> }
