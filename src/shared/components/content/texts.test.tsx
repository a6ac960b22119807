import type { ReactElement } from 'react'
import type { TextStyle } from 'react-native'
import { expect, test } from 'vitest'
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
  ['a title is bold', <AppText size="title" />, bold],
  ['unless it is told otherwise', <AppText size="title" bold={false} />, regular],
  ['a heavy weight takes the bold font', <AppText style={{ fontWeight: '700' }} />, bold],
  [
    'a style wins over a size',
    <AppText size="body" style={{ fontSize: 20 }} />,
    { fontSize: 20, lineHeight: 24 },
  ],
  ['a style never aligns', <AppText style={{ textAlign: 'center' }} />, { textAlign: 'start' }],
])('%s', (_, text, style) => {
  expect(styleOf(text)).toMatchObject(style)
})
