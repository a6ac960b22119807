import type { ScrollViewProps } from 'react-native'
import { PullToRefresh } from '../lists/PullToRefresh'
import type { Refresh } from '../lists/useRefresh'
import { ScrollView } from './ScrollView'

/** A scrolling page with pull to refresh. */
export const PulledPage = ({ onRefresh, ...props }: ScrollViewProps & { onRefresh?: Refresh }) => (
  <ScrollView {...props} refreshControl={onRefresh && <PullToRefresh onRefresh={onRefresh} />} />
)
