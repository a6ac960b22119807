import FileExclamationPoint from 'lucide/dist/esm/icons/file-exclamation-point.mjs'
import { IconArt } from '../../../assets/svg/Art'
import { t } from '../../../i18n'
import { logOut } from '../../../session/logOut'
import { NoticeScreen } from '../../../shared/components/pages/NoticeScreen'

/** Says that the data are wrong, which holders can't correct in the client. */
export const RejectedWrongInformation = () => (
  <NoticeScreen
    art={<IconArt of={FileExclamationPoint} size={180} />}
    heading={t('Login.RejectedTitle')}
    button={t('General.done')}
    onPress={() => void logOut()}
  >
    {t('Login.CustomerWalletInformationIsWrong')}
  </NoticeScreen>
)
