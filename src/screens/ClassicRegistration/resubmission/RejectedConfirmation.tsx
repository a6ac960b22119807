import Check from 'lucide/dist/esm/icons/check.mjs'
import { IconArt } from '../../../assets/svg/Art'
import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { logOut } from '../../../session/logOut'
import { NoticeScreen } from '../../../shared/components/pages/NoticeScreen'
import type { ResubmissionRoutes } from '../routes'

export const RejectedConfirmation = ({
  navigation,
}: ScreenProps<'RejectedConfirmation', ResubmissionRoutes>) => (
  <NoticeScreen
    art={<IconArt of={Check} tone="green" size={180} />}
    heading={t('Registration.CorrectionSent')}
    button={t('Registration.Next')}
    onPress={() => navigation.navigate('HomeScreen')}
    onClose={() => void logOut()}
  >
    {`${t('Registration.RequestPending')}\n\n${t('General.PendingApprovalMsg')}`}
  </NoticeScreen>
)
