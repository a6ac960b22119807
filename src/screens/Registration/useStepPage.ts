import { useNavigation } from '@react-navigation/core'
import type { Navigation } from '../../navigation/routes'
import type { AskedField } from '../../shared/askedFields'
import { useDraftPage } from '../../shared/useDraftPage'
import type { RegistrationFlowForm } from '../../store/registration'
import { stepIndex, registration, type Step } from './pages'
import type { RegistrationStackRoutes } from './routes'

/** `useDraftPage` for a step of registration, with the navigation of its stack. */
export function useStepPage(
  name: Step,
  onSubmit?: (answers: RegistrationFlowForm, next: () => void) => void,
  asked?: readonly AskedField<RegistrationFlowForm>[],
) {
  const navigation = useNavigation<Navigation<RegistrationStackRoutes>>()
  const open = (step: Step) => navigation.navigate('Registration', { customIndex: stepIndex(step) })
  return { ...useDraftPage(registration, name, { onSubmit, open, asked }), navigation }
}
