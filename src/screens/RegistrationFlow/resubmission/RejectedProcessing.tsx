import type { ScreenProps } from '../../../navigation/routes'
import { useDraft } from '../../../shared/useDraft'
import { fillRejectedRegistrationForm } from '../../../store/registrationForms'
import { holderNow } from '../../../store/store'
import { SendStep } from '../../capture/SendStep'
import type { ResubmissionRoutes } from '../routes'
import { resubmit } from './resubmit'

/** Sends what was photographed anew. A photo that can't be sent is taken again on the page before. */
export function RejectedProcessing({
  navigation,
}: ScreenProps<'RejectedProcessing', ResubmissionRoutes>) {
  const { now } = useDraft(fillRejectedRegistrationForm)
  return (
    <SendStep
      send={() => resubmit(now(), holderNow().walletId ?? '')}
      // What was sent can't be changed any more, so that no page before it stays.
      onSent={() => navigation.reset({ index: 0, routes: [{ name: 'RejectedConfirmation' }] })}
      onLeave={navigation.goBack}
    />
  )
}
