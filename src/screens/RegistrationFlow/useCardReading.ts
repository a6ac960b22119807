import { useContext } from 'react'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { GetCSPDataInfo } from '../../services/preLoginServices'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { noAnswer } from '../../shared/messages'
import { useDraftPage } from '../../shared/useDraftPage'
import type { ClassicIdCardBackText, ClassicIdCardFrontText } from '../capture/card/cardTexts'
import type { CardVerdict, ScannedCard } from '../capture/card/useCardScan'
import { faultOfCard } from './faultOfCard'
import { classicRegistration } from './pages'
import type { ClassicStackRoutes } from './routes'

/** The code with which the registry says that it is down. */
const DOWN = -2

/**
 * Takes a card that was read, and asks the civil registry whose it is. While that is down, or has nothing
 * to say, the names are typed.
 */
export function useCardReading(navigation: Navigation<ClassicStackRoutes>) {
  const { say } = useContext(MessageContext)
  const page = useDraftPage(classicRegistration, 'CardProcessing', {
    // The card that was read is no page to come back to.
    open: (name) => navigation.replace(name),
  })

  return async ({
    front,
    back,
  }: ScannedCard<ClassicIdCardFrontText, ClassicIdCardBackText>): Promise<CardVerdict> => {
    const fault = faultOfCard(front.text, back.text)
    if (fault) {
      say(fault)
      return 'refused'
    }
    const { NationalNumber, CardIdNumber, birthOfDate, ExpiryDate } = back.text
    const answer = await GetCSPDataInfo({
      BirthDate: birthOfDate,
      DocID: CardIdNumber,
      MSISDN: page.values.wallet_number,
      NID: NationalNumber,
    })
    if (!navigation.isFocused()) return
    if (answer.outcome === 'unknown') {
      say(noAnswer())
      return 'lost'
    }
    if (answer.outcome === 'refused' && answer.code !== DOWN) {
      say({
        icon: 'error',
        title: t('Registration.RegistrationFailed'),
        text: t('Registration.UnableToRegister'),
      })
      return 'refused'
    }
    const person = answer.outcome === 'done' ? answer.data : null
    page.change(({ PersonalInformation, additionalInformation }) => ({
      CardFrontSideImage: front.picture,
      CardBackSideImage: back.picture,
      CSPDDataInfo: person,
      PersonalInformation: {
        ...PersonalInformation,
        nationalNumber: NationalNumber,
        documentNumber: CardIdNumber,
        documentExpiry: ExpiryDate,
        firstNameAr: person?.FirstNameAr ?? '',
        secondNameAr: person?.SecondNameAr ?? '',
        thirdNameAr: person?.ThirdNameAr ?? '',
        familyNameAr: person?.FamilyNameAr ?? '',
        firstNameEn: person?.FirstNameEn ?? '',
        secondNameEn: person?.SecondNameEn ?? '',
        thirdNameEn: person?.ThirdNameEn ?? '',
        familyNameEn: person?.FamilyNameEn ?? '',
        gender: person?.Gender || '1',
      },
      additionalInformation: { ...additionalInformation, dateOfBirth: birthOfDate },
    }))
    page.next()
  }
}
