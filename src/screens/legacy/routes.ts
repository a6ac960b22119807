import type { Flow } from '../../navigation/flow'

export type LegacyRoutes = {
  OnBoard: undefined
  Intro: undefined
  BoardingTutorialShared: { onDoneScrolling?: () => void } | undefined
  BoardingVideo: undefined
}

export const legacy: Flow<LegacyRoutes> = {
  load: () => import('./screens'),
  routes: {
    OnBoard: {},
    Intro: {},
    BoardingTutorialShared: {},
    BoardingVideo: { animation: 'fade' },
  },
}
