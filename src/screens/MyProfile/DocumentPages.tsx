import { t } from '../../i18n'
import { ServerDocument, useDocument } from '../../shared/components/content/ServerDocument'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'

/** Creates a screen that shows one document from the server. */
const page = (screenName: string, title: () => string, screenType = '1=>TermsAndConditions') =>
  function DocumentPage() {
    const document = useDocument({ screenName, screenType })
    return (
      <BaseScreen>
        <TobNavBar title={title()} />
        <ServerDocument of={document} title={title()} />
      </BaseScreen>
    )
  }

export const AboutUs = page('ProfileAbout', () => t('profile.AboutTitle'))
export const Compliant = page('ProfileCompliant', () => t('profile.Compliant'))
export const TermsAndConditions = page('RegistrationSetPassword', () =>
  t('profile.WalletTermsandConditons'),
)
export const ApplicationTermsAndConditions = page('ApplicationTerms', () =>
  t('profile.ApplicationTermsandConditons'),
)
export const CliqTermsAndConditions = page('Cliq', () => t('profile.CliqTerms'))
export const PrivacyPolicy = page('Profile', () => t('profile.PrivacyPolicy'), '2=>Policy')
