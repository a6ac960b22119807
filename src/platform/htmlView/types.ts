import type { StyleProp, ViewStyle } from 'react-native'

/** Shows an HTML page from the server. It runs no script and reaches nothing of the client. */
export type HtmlViewProps = { html: string; title: string; style?: StyleProp<ViewStyle> }
