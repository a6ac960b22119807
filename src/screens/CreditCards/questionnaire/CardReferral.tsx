import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { useDraftPage } from '../../../shared/useDraftPage'
import type { RequestRoutes } from '../routes'
import { CardPage } from './CardPage'
import { questionnaire } from './pages'

/** Who or what told the applicant of the card. The questions follow. */
export function CardReferral({ navigation }: ScreenProps<'CardReferral', RequestRoutes>) {
  const page = useDraftPage(questionnaire, 'CardReferral', {
    open: () => navigation.navigate('Questionnaire'),
  })
  // "Other" has no further questions, so choosing it opens the next page.
  const field: typeof page.field = (name) => {
    const given = page.field(name)
    const onChange: typeof given.onChange = (value) => {
      given.onChange(value)
      if (name === 'eventType' && value === '3') page.next()
    }
    return name === 'eventType' ? { ...given, onChange } : given
  }
  return (
    <CardPage
      onBack={navigation.goBack}
      heading={t('CreditCards.HowDidYouHear')}
      button={t('CreditCards.Begin')}
      onPress={page.submit}
    >
      <FormFields asked={page.asked} form={{ ...page, field }} />
    </CardPage>
  )
}
