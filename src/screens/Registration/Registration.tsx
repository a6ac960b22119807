import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import type { ScreenProps } from '../../navigation/routes'
import { Moving } from '../../shared/components/motion/Moving'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { wayOf } from '../../shared/draftPages'
import { useDraft } from '../../shared/useDraft'
import { AdditionalInformation } from './components/AdditionalInformation'
import { CustomerAddress } from './components/CustomerAddress'
import { CustomerInfo } from './components/CustomerInfo'
import { IncomeInformation } from './components/IncomeInformation'
import { MobileNumber } from './components/MobileNumber'
import { NationalityInfo } from './components/NationalityInfo'
import { PermanentAddress } from './components/PermanentAddress'
import { SetPassword } from './components/SetPassword'
import { SetPin } from './components/SetPin'
import { TopNavigation } from './components/TopNavigation'
import { VerificationCode } from './components/VerificationCode'
import { VerificationPin } from './components/VerificationPin'
import { WorkInformation } from './components/WorkInformation'
import { stepIndex, registration, type Step } from './pages'
import type { RegistrationStackRoutes } from './routes'

const screens: Record<Step, ComponentType> = {
  MobileNumber,
  VerificationCode,
  SetPassword,
  NationalityInfo,
  CustomerInfo,
  CustomerAddress,
  PermanentAddress,
  WorkInformation,
  IncomeInformation,
  AdditionalInformation,
  VerificationPin,
  SetPin,
}

/** These steps have no back button, since the requests of the steps before them can't be repeated. */
const withoutBack: Step[] = ['CustomerInfo', 'VerificationPin']

/**
 * Shows one step of registration at a time. A route parameter says which, so that the camera screens can
 * open any step.
 */
export function Registration({
  route,
  navigation,
}: ScreenProps<'Registration', RegistrationStackRoutes>) {
  const { values } = useDraft(registration.draft)
  const index = route.params?.customIndex ?? 0
  const step = registration.pages[index]?.name
  const StepScreen = step && screens[step]
  if (!StepScreen) return null

  const goBack = () => {
    if (step === 'MobileNumber') return navigation.navigate('Walkthrough')
    // The login opens on top of the registration, so that the draft is kept if the applicant comes back.
    if (step === 'NationalityInfo')
      return navigation.push('LoginStackScreen', { screen: 'WalletNumber' })
    const { way } = wayOf(registration, values)
    // Skips the verification code on the way back, since a code can be used only once.
    const before =
      step === 'SetPassword'
        ? 'MobileNumber'
        : way.findLast(({ name }) => stepIndex(name) < index)!.name
    navigation.setParams({ customIndex: stepIndex(before) })
  }
  return (
    <BaseScreen>
      <TopNavigation step={index} onBackPress={withoutBack.includes(step) ? undefined : goBack} />
      <Moving key={step} at={{}} from={{ opacity: 0 }} duration={400} style={styles.step}>
        <StepScreen />
      </Moving>
    </BaseScreen>
  )
}

const styles = StyleSheet.create({ step: { flex: 1 } })
