import ClipboardCheck from 'lucide/dist/esm/icons/clipboard-check.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { goBackButton } from '../../session/goBackButton'
import { NoticeScreen } from '../../shared/components/pages/NoticeScreen'

/** The session has the new wallet status by now, which decides whether the home page opens. */
export const UKConfirmationKYC = () => (
  <NoticeScreen
    art={<IconArt of={ClipboardCheck} tone="green" size={180} />}
    heading={t('UpdateKYC.Submitted')}
    button={t('Registration.Next')}
    onPress={() => goBackButton({ isGoHome: true, notice: t('UpdateKYC.LogInAgain') })}
  >
    {t('UpdateKYC.SubmittedText')}
  </NoticeScreen>
)
