import { View, type ViewProps } from 'react-native'
import { SPACING, takeStyle, type Short } from './spacing'

const SHORT = {
  ...SPACING,
  borderColor: 'borderColor',
  rounded: 'borderRadius',
  direction: 'direction',
  flex: 'flex',
  flexDirection: 'flexDirection',
  flexGrow: 'flexGrow',
  flexShrink: 'flexShrink',
  alignItems: 'alignItems',
  alignContent: 'alignContent',
  alignSelf: 'alignSelf',
  justifyContent: 'justifyContent',
  position: 'position',
} as const

type Props = ViewProps & Short<typeof SHORT>

export function Box(props: Props) {
  const [given, { style, ...rest }] = takeStyle(SHORT, props)
  return <View {...rest} style={[given, style]} />
}
