import { useNavigation } from '@react-navigation/core'
import type { Navigation } from '../../navigation/routes'
import type { AskedField } from '../../shared/askedFields'
import { useDraftPage } from '../../shared/useDraftPage'
import type { RegistrationFlowForm } from '../../store/registration'
import { registration } from './pages'
import type { RegistrationStackRoutes } from './routes'
import { placeOf, type Step } from './steps'

type PageName = (typeof registration.pages)[number]['name']

/** What a step has of the form, and the ways on from it. */
export function useStepPage(
  name: PageName,
  onSubmit?: (answers: RegistrationFlowForm, next: () => void) => void,
  asked?: readonly AskedField<RegistrationFlowForm>[],
) {
  const navigation = useNavigation<Navigation<RegistrationStackRoutes>>()
  const open = (step: Step) => navigation.navigate('Registration', { customIndex: placeOf(step) })
  return { ...useDraftPage(registration, name, { onSubmit, open, asked }), navigation }
}
