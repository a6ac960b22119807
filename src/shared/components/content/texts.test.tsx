import type { ReactElement } from 'react'
import type { TextStyle } from 'react-native'
import { expect, test } from 'vitest'
import { Text } from '../../../components/ui/Text'
import { GetBoldFont, GetRegularFont } from '../../../utils/fonts'
import { AppText } from './AppText'
import { BaseText } from './BaseText'

type Drawn = ReactElement<Parameters<typeof BaseText>[0]>

/** The style that reaches the platform's text. */
const styleOf = (text: ReactElement) => {
  const face = text.type as (props: unknown) => Drawn
  return (BaseText(face(text.props).props) as ReactElement<{ style: TextStyle }>).props.style
}

const regular = { fontFamily: GetRegularFont() }
const bold = { fontFamily: GetBoldFont() }

test.each([
  ['regular wins over bold', <AppText bold regular />, regular],
  ['a heavy weight takes the bold font', <AppText fontWeight="700" />, bold],
  ['the smaller size flag wins', <AppText header caption small />, { fontSize: 12 }],
  ['a size wins over a flag', <AppText caption fontSize={18} />, { fontSize: 18 }],
  [
    'a style wins over a size',
    <AppText fontSize={18} style={{ fontSize: 20 }} />,
    { fontSize: 20 },
  ],
  ['a style never aligns', <AppText style={{ textAlign: 'center' }} />, { textAlign: 'start' }],
  ['several lines are wider apart', <AppText numberOfLines={2} />, { lineHeight: 25 }],
  ['in the newer kit bold stands alone', <Text bold />, bold],
  ['beside another flag it is regular', <Text bold header />, regular],
  ['the newer kit centres nothing', <Text medium />, { textAlign: 'start' }],
])('%s', (_, text, style) => {
  expect(styleOf(text)).toMatchObject(style)
})
