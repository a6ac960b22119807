import { isRTL, t } from '../../../i18n'
import type { Navigation } from '../../../navigation/routes'
import { TextLink } from '../../../shared/components/buttons/TextLink'

/** "CliQ Terms and Conditions" as a link, in the word order of the language. */
export function CliqTermsLink({ navigation }: { navigation: Navigation }) {
  const link = (
    <TextLink onPress={() => navigation.navigate('CliqTermsAndConditions')}>
      {t('profile.TermsAndConditionsCliq')}
    </TextLink>
  )
  return isRTL() ? (
    <>
      {/* Right-to-left mark: without it, browsers take the direction from the Latin "CliQ". */}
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
