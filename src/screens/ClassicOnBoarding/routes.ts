import { loadScreens, type Flow } from '../../navigation/flow'

export type ClassicOnBoardingRoutes = {
  OnBoard: undefined
  Intro: undefined
  BoardingTutorialShared: { onDoneScrolling?: () => void } | undefined
  BoardingVideo: undefined
}

export const classicOnBoarding: Flow<ClassicOnBoardingRoutes> = {
  load: loadScreens('ClassicOnBoarding'),
  routes: {
    OnBoard: { back: 'disabled' },
    Intro: {},
    BoardingTutorialShared: { back: 'disabled' },
    BoardingVideo: { animation: 'fade' },
  },
}
