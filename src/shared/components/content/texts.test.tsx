import type { ReactElement } from 'react'
import { Platform, type TextStyle } from 'react-native'
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, test, vi } from 'vitest'
import { i18n } from '../../../i18n'
import { GetBoldFont, GetRegularFont } from '../../../utils/fonts'
import { AppText, type AppTextProps } from './AppText'

/** The style that reaches the platform's text. */
const styleOf = ({ props }: ReactElement<AppTextProps>) =>
  (AppText(props) as ReactElement<{ style: TextStyle }>).props.style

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

test.each([
  ['Voza شحن رصيد', true],
  ['2 GB شهريًا', true],
  ['شحن Voza', false],
  ['Voza', false],
])('on Android, %s is marked as right to left in Arabic: %s', (text, isMarked) => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('android')
  i18n.language = 'ar'
  const drawn = renderToStaticMarkup(<AppText>{text}</AppText>)
  expect(drawn.includes(`\u200F${text}`)).toBe(isMarked)
  i18n.language = 'en'
  vi.restoreAllMocks()
})
