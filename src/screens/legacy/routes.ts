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
    OnBoard: { back: 'disabled' },
    Intro: {},
    BoardingTutorialShared: { back: 'disabled' },
    BoardingVideo: { animation: 'fade' },
  },
}
