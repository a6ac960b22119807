import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { FooterLine } from './FooterLine'

/** Link to the registration. */
export const OpenAccountLine = () => (
  <FooterLine
    text={t('Login.OpenYourAccount')}
    link={t('Login.RegisterNow')}
    onPress={() => navigate('RegistrationFlow', { screen: 'Walkthrough' })}
  />
)
