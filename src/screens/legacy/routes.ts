import { folder, type Flow } from '../../navigation/flow'

export type LegacyRoutes = {
  OnBoard: undefined
  Intro: undefined
  BoardingTutorialShared: { onDoneScrolling?: () => void } | undefined
  BoardingVideo: undefined
}

export const legacy: Flow<LegacyRoutes> = {
  load: folder('legacy'),
  routes: {
    OnBoard: {},
    Intro: {},
    BoardingTutorialShared: {},
    BoardingVideo: { animation: 'fade' },
  },
}
