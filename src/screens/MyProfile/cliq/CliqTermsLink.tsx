import { isRTL, t } from '../../../i18n'
import type { Navigation } from '../../../navigation/routes'
import { TextLink } from '../../../shared/components/buttons/TextLink'

/** "CliQ Terms and Conditions", in the order of either language. */
export function CliqTermsLink({ navigation }: { navigation: Navigation }) {
  const link = (
    <TextLink onPress={() => navigation.navigate('CliqTermsAndConditions')}>
      {t('profile.TermsAndConditionsCliq')}
    </TextLink>
  )
  return isRTL() ? (
    <>
      {/* The first letters outside the link would turn the line round. */}
      {'\u200F'}
      {link}
      {' CliQ'}
    </>
  ) : (
    <>
      {'CliQ '}
      {link}
    </>
  )
}
