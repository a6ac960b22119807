import type { ViewProps } from 'react-native'
import { Swaying } from './Swaying'

/** A view that fades out and in as long as it is mounted. */
export const Pulsing = ({ low = 0.4, ...props }: ViewProps & { low?: number }) => (
  <Swaying {...props} to={{ opacity: low }} duration={1000} />
)
