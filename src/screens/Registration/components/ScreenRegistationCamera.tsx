import type { ScreenProps } from '../../../navigation/routes'
import { useDraft } from '../../../shared/useDraft'
import { PreparationPage } from '../../../shared/capture/PreparationPage'
import { isCardRead } from '../asked/papers'
import { registration } from '../pages'
import type { RegistrationStackRoutes } from '../routes'

/** Tips for good photos of an ID. */
export function ScreenRegistationCamera({
  navigation,
}: ScreenProps<'ScreenRegistationCamera', RegistrationStackRoutes>) {
  const { values } = useDraft(registration.draft)
  return (
    <PreparationPage
      for="card"
      onNext={() => navigation.navigate(isCardRead(values) ? 'IDReader' : 'DocumentsReader')}
      onBack={navigation.goBack}
    />
  )
}
