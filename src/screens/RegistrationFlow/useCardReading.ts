/*
 * Turns a scanned ID card into a filled registration draft, with the registry's answer deciding on
 * the names. The card's own fault check comes first, then the request, then one change to the
 * draft, and last the move to the next page. The returned verdict tells the scanner how it went.
 */
import { useContext } from 'react'
import { t } from '../../i18n'
import { GetCSPDataInfo } from '../../services/preLoginServices'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { noAnswer } from '../../shared/messages'
import type { Draft } from '../../shared/useDraft'
import type { RegistrationForm } from '../../store/registrationForms'
import type { ClassicIdCardBackText, ClassicIdCardFrontText } from '../capture/card/cardTexts'
import type { CardVerdict, ScannedCard } from '../capture/card/useCardScan'
import { faultOfCard } from './faultOfCard'

/** The code with which the registry says that it is down. */
const DOWN = -2

/**
 * Blank names in the registry's shape, used to wipe those of an earlier card.
 */
const nobody = {
  FirstNameAr: '',
  SecondNameAr: '',
  ThirdNameAr: '',
  FamilyNameAr: '',
  FirstNameEn: '',
  SecondNameEn: '',
  ThirdNameEn: '',
  FamilyNameEn: '',
  Gender: '',
}

type Page = {
  values: RegistrationForm
  change: Draft<RegistrationForm>['change']
  next: () => void
}

/**
 * Takes a card that was read, and asks the civil registry whose it is. While that is down, or has nothing
 * to say, the names are typed.
 */
export function useCardReading(page: Page, isFocused: () => boolean, faultOf = faultOfCard) {
  const { say } = useContext(MessageContext)

  return async ({
    front,
    back,
  }: ScannedCard<ClassicIdCardFrontText, ClassicIdCardBackText>): Promise<CardVerdict> => {
    // A card with a fault never reaches the registry.
    const fault = faultOf(front.text, back.text)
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
    // The holder may have left during the request. Then nothing is shown or stored, and there is
    // no verdict.
    if (!isFocused()) return
    if (answer.outcome === 'unknown') {
      say(noAnswer())
      return 'lost'
    }
    // A refusal with the code DOWN passes on, with person left null.
    if (answer.outcome === 'refused' && answer.code !== DOWN) {
      say({
        icon: 'error',
        title: t('Registration.RegistrationFailed'),
        text: t('Registration.UnableToRegister'),
      })
      return 'refused'
    }
    const person = answer.outcome === 'done' ? answer.data : null
    // Say the registry named card A and is down for card B. CSPDDataInfo is still set, so nobody
    // blanks A's names and CSPDDataInfo becomes null. When B is read again while the registry is
    // down, named is null and the names typed since then stay.
    page.change(({ PersonalInformation, additionalInformation, CSPDDataInfo }) => {
      // While the registry is silent, names that were typed stay, and those of another card go.
      const named = person ?? (CSPDDataInfo && nobody)
      // The nested objects are spread first, so that the answers this card says nothing about
      // survive.
      return {
        CardFrontSideImage: front.picture,
        CardBackSideImage: back.picture,
        CSPDDataInfo: person,
        PersonalInformation: {
          ...PersonalInformation,
          nationalNumber: NationalNumber,
          documentNumber: CardIdNumber,
          documentExpiry: ExpiryDate,
          ...(named && {
            firstNameAr: named.FirstNameAr,
            secondNameAr: named.SecondNameAr,
            thirdNameAr: named.ThirdNameAr,
            familyNameAr: named.FamilyNameAr,
            firstNameEn: named.FirstNameEn,
            secondNameEn: named.SecondNameEn,
            thirdNameEn: named.ThirdNameEn,
            familyNameEn: named.FamilyNameEn,
            gender: named.Gender,
          }),
        },
        additionalInformation: { ...additionalInformation, dateOfBirth: birthOfDate },
      }
    })
    page.next()
  }
}
