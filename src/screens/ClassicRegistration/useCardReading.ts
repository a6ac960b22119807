import { useContext } from 'react'
import { t } from '../../i18n'
import { pictures } from '../../platform/pictures'
import type { Picture } from '../../platform/pictures/types'
import { GetCSPDataInfo } from '../../services/preLoginServices'
import { REGISTRY_DOWN, type RegistryRecord } from '../../services/registration'
import { MessageContext, type PopupMessage } from '../../shared/components/popups/MessageProvider'
import type { Draft } from '../../shared/useDraft'
import { fillRegistrationForm, type RegistrationForm } from '../../store/classicForms'
import { withTimeout } from '../../utils/withTimeout'
import type { ClassicIdCardBackText, ClassicIdCardFrontText } from '../capture/card/cardTexts'
import { orAskAgain } from '../capture/card/orAskAgain'
import type { CardVerdict, ScannedCard } from '../capture/card/useCardScan'
import { unsent } from './attachments'
import { faultOfCard } from './faultOfCard'

/** The first time what finds faces has to be loaded. */
const FACE_TIME = 10_000

const { PersonalInformation: nobody } = fillRegistrationForm.empty

/** What the registry says of a person, as the form knows it. */
const known = (person: RegistryRecord) => ({
  firstNameAr: person.FirstNameAr,
  secondNameAr: person.SecondNameAr,
  thirdNameAr: person.ThirdNameAr,
  familyNameAr: person.FamilyNameAr,
  firstNameEn: person.FirstNameEn,
  secondNameEn: person.SecondNameEn,
  thirdNameEn: person.ThirdNameEn,
  familyNameEn: person.FamilyNameEn,
  ...(person.Gender && { gender: person.Gender }),
})

type Card = ScannedCard<ClassicIdCardFrontText, ClassicIdCardBackText>

const noWallet = (): PopupMessage => ({
  icon: 'error',
  title: t('Registration.RegistrationFailed'),
  text: t('Registration.UnableToRegister'),
})

type Options = {
  /** Why a card can't be taken, or nothing. */
  faultOf?: typeof faultOfCard
  /** What the holder reads when the registry refuses a card. */
  refusal?: () => PopupMessage
}

type Page = {
  values: RegistrationForm
  change: Draft<RegistrationForm>['change']
  next: () => void
}

/** The server compares it with the living one. What can't be told in time is left to the sending. */
const showsFace = (card: Picture) =>
  withTimeout(FACE_TIME, pictures.facesIn(card)).then(
    (faces) => faces.length > 0,
    () => true,
  )

/**
 * Takes a card that was read, and asks the civil registry whose it is. While that is down, or has nothing
 * to say, the names are typed.
 */
export function useCardReading(
  page: Page,
  isFocused: () => boolean,
  { faultOf = faultOfCard, refusal = noWallet }: Options = {},
) {
  const { say } = useContext(MessageContext)

  return async function take(card: Card): Promise<CardVerdict> {
    const { front, back } = card
    const fault = faultOf(front.text, back.text)
    if (fault) {
      say(fault)
      return 'refused'
    }
    const isClear = await showsFace(front.picture)
    if (!isFocused()) return
    if (!isClear)
      return new Promise((decide) =>
        say({
          icon: 'error',
          title: t('Capture.NoFaceOnCard'),
          text: t('Capture.NoFaceOnCardText'),
          onPress: () => decide('lost'),
        }),
      )
    const { NationalNumber, CardIdNumber, birthOfDate, ExpiryDate } = back.text
    const answer = await GetCSPDataInfo({
      BirthDate: birthOfDate,
      DocID: CardIdNumber,
      MSISDN: page.values.wallet_number,
      NID: NationalNumber,
    })
    if (!isFocused()) return
    if (answer.outcome === 'unknown') return orAskAgain(say, () => take(card))
    if (answer.outcome === 'refused' && answer.code !== REGISTRY_DOWN) {
      say(refusal())
      return 'refused'
    }
    const person = answer.outcome === 'done' ? answer.data : null
    page.change(({ PersonalInformation: before, additionalInformation }) => ({
      ...unsent,
      CardFrontSideImage: front.picture,
      CardBackSideImage: back.picture,
      CSPDDataInfo: person,
      PersonalInformation: {
        // What was typed for another card is not this one's.
        ...(before.nationalNumber === NationalNumber ? before : nobody),
        ...(person && known(person)),
        nationalNumber: NationalNumber,
        documentNumber: CardIdNumber,
        documentExpiry: ExpiryDate,
      },
      additionalInformation: { ...additionalInformation, dateOfBirth: birthOfDate },
    }))
    page.next()
  }
}
