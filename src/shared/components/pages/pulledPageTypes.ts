import type { ScrollViewProps } from 'react-native'

export type PulledPageProps = ScrollViewProps & { onRefresh?: () => void }
