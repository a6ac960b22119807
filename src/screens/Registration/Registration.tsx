import { useLayoutEffect, type ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import type { ScreenProps } from '../../navigation/routes'
import { doubleTaps } from '../../platform/doubleTaps'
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
import { placeOf, registration, type Step } from './pages'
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

/** Steps whose work can't be done twice: what they follow is behind the applicant for good. */
const withoutReturn: Step[] = ['CustomerInfo', 'VerificationPin']

/**
 * One step of registration at a time. Which one stands in the route, so that the camera's screens can
 * lead back to any.
 */
export function Registration({
  route,
  navigation,
}: ScreenProps<'Registration', RegistrationStackRoutes>) {
  const { values } = useDraft(registration.draft)
  const place = route.params?.customIndex ?? 0
  const step = registration.pages[place]?.name
  // The next step has its button in the same place: a second tap was not meant for it.
  useLayoutEffect(() => doubleTaps.block(), [step])
  const StepScreen = step && screens[step]
  if (!StepScreen) return null

  const goBack = () => {
    if (step === 'MobileNumber') return navigation.navigate('Walkthrough')
    // The login lies over what was filled in, which is there again for whoever comes back.
    if (step === 'NationalityInfo')
      return navigation.push('LoginStackScreen', { screen: 'WalletNumber' })
    const { way } = wayOf(registration, values)
    // The code that was sent can't be used again.
    const before =
      step === 'SetPassword'
        ? 'MobileNumber'
        : way.findLast(({ name }) => placeOf(name) < place)!.name
    navigation.setParams({ customIndex: placeOf(before) })
  }
  return (
    <BaseScreen>
      <TopNavigation step={place} onBackPress={withoutReturn.includes(step) ? undefined : goBack} />
      <Moving key={step} at={{}} from={{ opacity: 0 }} duration={400} style={styles.step}>
        <StepScreen />
      </Moving>
    </BaseScreen>
  )
}

const styles = StyleSheet.create({ step: { flex: 1 } })
