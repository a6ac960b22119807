import { resetTo } from '../../../navigation/navigationRef'
import type { ScreenProps } from '../../../navigation/routes'
import { PreparationPage } from '../../../shared/capture/PreparationPage'
import type { ResubmissionRoutes } from '../routes'
import { useLeaving } from './useLeaving'

/** Explains the liveness check. Leaving it opens the registration of another number. */
export function RejectedConfirmLivenessCheck({
  navigation,
}: ScreenProps<'RejectedConfirmLivenessCheck', ResubmissionRoutes>) {
  const leave = useLeaving(() => resetTo('RegistrationStackScreen', { screen: 'SignInForm' }))
  return (
    <PreparationPage
      for="classicFace"
      onNext={() => navigation.navigate('RejectedLivenessCheck')}
      onBack={() => (navigation.canGoBack() ? navigation.goBack() : leave())}
    />
  )
}
