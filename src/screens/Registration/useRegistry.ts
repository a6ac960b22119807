import { useContext } from 'react'
import { t } from '../../i18n'
import { useNavigation } from '@react-navigation/core'
import type { Navigation } from '../../navigation/routes'
import { refused } from '../../services/core/answer'
import { GetCSPDInfo, isRegistryDown } from '../../services/registration'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { useDraft } from '../../shared/useDraft'
import type { CardReading } from '../../store/registration'
import { stepIndex, registration } from './pages'
import type { RegistrationStackRoutes } from './routes'

/** Pending requests by card. Two callers share one request. */
const pending = new WeakMap<CardReading, ReturnType<typeof GetCSPDInfo>>()

/**
 * Looks up the scanned card in the civil registry. The response is written to the draft, and a refusal is
 * shown, whatever step is open by then. After a lost response `CustomerInfo` sends the request again.
 */
export function useRegistry() {
  const { now, change } = useDraft(registration.draft)
  const { say } = useContext(MessageContext)
  const navigation = useNavigation<Navigation<RegistrationStackRoutes>>()

  async function identify(card: CardReading) {
    const answer = await GetCSPDInfo({
      MSISDN: now().wallet_number,
      BirthDate: card.birthOfDate,
      DocID: card.CardIdNumber,
      NID: card.NationalNumber,
    })
    // Another card has been scanned since, or the applicant has left.
    if (now().backIdText !== card) return answer
    if (answer.outcome === 'done') {
      // Without a record, or without a name in it, the applicant types the data.
      const person = answer.data?.FirstNameEn || answer.data?.FirstNameAr ? answer.data : null
      // The registry has compared the card's birth date, and may leave it out.
      const DateOfBirth = person?.DateOfBirth || card.birthOfDate
      change({ cspdInfo: person && { ...person, DateOfBirth } })
      // Fill in what was read from the card.
      if (!person)
        change(({ personalInfo }) => ({
          personalInfo: {
            ...personalInfo,
            dateOfBirth: card.birthOfDate,
            idNumber: card.NationalNumber,
            documentNumber: card.CardIdNumber,
          },
        }))
    }
    if (answer.outcome !== 'refused') return answer

    const isDown = isRegistryDown(answer)
    // While the registry is down, the card may still be valid: keep it.
    change(
      isDown
        ? { isRegistryDown: true }
        : { backIdText: null, frontIdImage: null, backIdImage: null },
    )
    say({
      icon: 'error',
      title: t('NewRegistration.UnableToRegister'),
      text: t(isDown ? 'NewRegistration.tryLater' : 'NewRegistration.PleaseRecapture'),
      onPress: () =>
        navigation.navigate('Registration', { customIndex: stepIndex('NationalityInfo') }),
      other: isDown
        ? {
            title: t('NewRegistration.Leave'),
            onPress: () => navigation.navigate('OnBoarding'),
          }
        : undefined,
    })
    return answer
  }

  return async () => {
    const { backIdText: card } = now()
    if (!card) return refused(t('NewRegistration.PleaseRecapture'))
    const answer = pending.get(card) ?? identify(card).finally(() => pending.delete(card))
    pending.set(card, answer)
    return answer
  }
}
