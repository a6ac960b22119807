import { createContext, useContext } from 'react'
import { View, type ViewProps } from 'react-native'
import { scale } from '../../shared/screen'

const IsInColumn = createContext(false)

/** The space beside a field: none inside a `FieldColumn`, which has it already. */
export const useSideSpace = (own: number) => (useContext(IsInColumn) ? 0 : own)

/** Gives all fields that it holds the same edges. */
export const FieldColumn = ({ style, ...props }: ViewProps) => (
  <IsInColumn value={true}>
    <View {...props} style={[{ paddingHorizontal: scale(20) }, style]} />
  </IsInColumn>
)
