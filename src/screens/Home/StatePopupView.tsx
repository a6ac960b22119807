import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { RequestToUpgradeLimit } from '../../services/limitProfiles'
import { MessagePopup } from '../../shared/components/popups/MessagePopup'
import { UpdateKYCHomePopup } from '../../shared/components/popups/UpdateKYCHomePopup'
import { useStep } from '../../shared/useStep'
import { CliqPopup } from './CliqPopup'
import type { LimitAction, LimitPopup, StatePopup } from './statePopups'

type Props = {
  popup: StatePopup
  visible: boolean
  onClose: () => void
  navigation: Navigation
}

/** Draws the pop-up for the wallet's state. */
export function StatePopupView({ popup, visible, onClose, navigation }: Props) {
  const common = { visible, onClose, navigation }
  if (popup === 'cliq') return <CliqPopup {...common} />
  if (popup === 'kyc') return <UpdateKYCHomePopup {...common} />
  return <LimitStatusPopup popup={popup} {...common} />
}

function LimitStatusPopup({ popup, visible, onClose, navigation }: Props & { popup: LimitPopup }) {
  const { run } = useStep()

  const RequestToUpgrade = (RequestType: string) =>
    run(async ({ wait }) => {
      // Ignore failures: the pop-up is shown again until the server has the answer.
      await wait(RequestToUpgradeLimit({ RequestType }))
    })
  const act = (action?: LimitAction) => () => {
    if (!action) return
    if ('opens' in action) navigation.navigate(action.opens as never)
    else void RequestToUpgrade(action.answers)
  }

  const { header, description, iconType, main, second, isForce } = popup
  return (
    <MessagePopup
      visible={visible}
      icon={iconType}
      title={t(header)}
      text={t(description)}
      button={t(main.title)}
      onPress={act(main.action)}
      other={second && { title: t(second.title), onPress: act(second.action) }}
      isLeftBeside={!isForce}
      onClose={onClose}
    />
  )
}
