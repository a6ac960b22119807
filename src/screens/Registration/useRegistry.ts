import { useContext } from 'react'
import { t } from '../../i18n'
import { useNavigation } from '@react-navigation/core'
import type { Navigation } from '../../navigation/routes'
import { refused } from '../../services/core/answer'
import { GetCSPDInfo, REGISTRY_DOWN } from '../../services/registration'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { useDraft } from '../../shared/useDraft'
import type { CardReading } from '../../store/registration'
import { placeOf, registration } from './pages'
import type { RegistrationStackRoutes } from './routes'

/** The questions that are out, by their card: a step that waits for an answer asks no second time. */
const asked = new WeakMap<CardReading, ReturnType<typeof GetCSPDInfo>>()

/**
 * Asks the civil registry whose the scanned card is. Its answer goes into the form whenever it comes, and
 * a refusal reaches the applicant wherever they are by then. Without an answer `CustomerInfo` asks again.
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
      change({ cspdInfo: answer.data })
      // Whoever has no record types it, but for what stands on the card.
      if (!answer.data)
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

    const isDown = answer.code === REGISTRY_DOWN
    // A card that nobody could look up may be good.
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
        navigation.navigate('Registration', { customIndex: placeOf('NationalityInfo') }),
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
    const answer = asked.get(card) ?? identify(card).finally(() => asked.delete(card))
    asked.set(card, answer)
    return answer
  }
}
