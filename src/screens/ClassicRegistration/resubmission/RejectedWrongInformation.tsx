import FileExclamationPoint from 'lucide/dist/esm/icons/file-exclamation-point.mjs'
import { IconArt } from '../../../assets/svg/Art'
import { t } from '../../../i18n'
import { logOut } from '../../../session/logOut'
import { NoticeScreen } from '../../../shared/components/pages/NoticeScreen'

/** Wrong data are nothing that a holder can correct here. */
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
