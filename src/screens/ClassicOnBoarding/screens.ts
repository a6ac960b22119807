import type { Screens } from '../../navigation/flow'
import BoardingTutorial from './BoardingTutorial'
import BoardingVideo from './BoardingVideo'
import Intro from './Intro'
import OnBoard from './OnBoard'
import type { ClassicOnBoardingRoutes } from './routes'

export default {
  OnBoard,
  Intro,
  BoardingTutorialShared: BoardingTutorial,
  BoardingVideo,
} satisfies Screens<ClassicOnBoardingRoutes>
