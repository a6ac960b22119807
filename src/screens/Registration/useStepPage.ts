import { useNavigation } from '@react-navigation/core'
import type { Navigation } from '../../navigation/routes'
import type { AskedField } from '../../shared/askedFields'
import { useDraftPage } from '../../shared/useDraftPage'
import type { RegistrationFlowForm } from '../../store/registration'
import { placeOf, registration, type Step } from './pages'
import type { RegistrationStackRoutes } from './routes'

/** What a step has of the form, and the ways on from it. */
export function useStepPage(
  name: Step,
  onSubmit?: (answers: RegistrationFlowForm, next: () => void) => void,
  asked?: readonly AskedField<RegistrationFlowForm>[],
) {
  const navigation = useNavigation<Navigation<RegistrationStackRoutes>>()
  const open = (step: Step) => navigation.navigate('Registration', { customIndex: placeOf(step) })
  return { ...useDraftPage(registration, name, { onSubmit, open, asked }), navigation }
}
