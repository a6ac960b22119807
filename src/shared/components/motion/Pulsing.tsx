import type { ViewProps } from 'react-native'
import { Swaying } from './Swaying'

/** A view that fades out and in for as long as it is there. */
export const Pulsing = ({
  low = 0.4,
  duration = 1000,
  ...props
}: ViewProps & { low?: number; duration?: number }) => (
  <Swaying {...props} to={{ opacity: low }} duration={duration} />
)
