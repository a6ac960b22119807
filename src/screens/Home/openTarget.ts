import { CommonActions } from '@react-navigation/core'
import type { Navigation } from '../../navigation/routes'
import type { Target } from './serviceTable'

export const openTarget = (navigation: Pick<Navigation, 'dispatch'>, { route, params }: Target) =>
  navigation.dispatch(CommonActions.navigate(route, params))
