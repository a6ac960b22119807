import { useContext } from 'react'
import { t } from '../../i18n'
import { pictures } from '../../platform/pictures'
import type { Picture } from '../../platform/pictures/types'
import { GetCSPDataInfo } from '../../services/preLoginServices'
import { isRegistryDown, type RegistryRecord } from '../../services/registration'
import { MessageContext, type PopupMessage } from '../../shared/components/popups/MessageProvider'
import type { Draft } from '../../shared/useDraft'
import { fillRegistrationForm, type RegistrationForm } from '../../store/classicForms'
import { withTimeout } from '../../utils/withTimeout'
import type {
  ClassicIdCardBackText,
  ClassicIdCardFrontText,
} from '../../shared/capture/card/cardTexts'
import { offerRetry } from '../../shared/capture/card/offerRetry'
import type { CardVerdict, ScannedCard } from '../../shared/capture/card/useCardScan'
import { notUploaded } from './attachments'
import { faultOfCard } from './faultOfCard'

/** Milliseconds for finding the face, which includes loading the face reader. */
const FACE_TIMEOUT = 10_000

const { PersonalInformation: emptyPerson } = fillRegistrationForm.empty

/** The person of the draft, with all that the registry knows. */
const withRecord = (before: typeof emptyPerson, person: RegistryRecord) => ({
  ...before,
  firstNameAr: person.FirstNameAr || before.firstNameAr,
  secondNameAr: person.SecondNameAr || before.secondNameAr,
  thirdNameAr: person.ThirdNameAr || before.thirdNameAr,
  familyNameAr: person.FamilyNameAr || before.familyNameAr,
  firstNameEn: person.FirstNameEn || before.firstNameEn,
  secondNameEn: person.SecondNameEn || before.secondNameEn,
  thirdNameEn: person.ThirdNameEn || before.thirdNameEn,
  familyNameEn: person.FamilyNameEn || before.familyNameEn,
  gender: person.Gender || before.gender,
})

type Card = ScannedCard<ClassicIdCardFrontText, ClassicIdCardBackText>

const noWallet = (): PopupMessage => ({
  icon: 'error',
  title: t('Registration.RegistrationFailed'),
  text: t('Registration.UnableToRegister'),
})

type Options = {
  /** The message why a card can't be used, or undefined. */
  faultOf?: typeof faultOfCard
  /** The message when the registry refuses a card. */
  refusal?: () => PopupMessage
}

type Page = {
  values: RegistrationForm
  change: Draft<RegistrationForm>['change']
  next: () => void
}

/** The server needs the card's face for a comparison. After a timeout the card is accepted as it is. */
const showsFace = (card: Picture) =>
  withTimeout(FACE_TIMEOUT, pictures.facesIn(card)).then(
    (faces) => faces.length > 0,
    () => true,
  )

/**
 * Checks a scanned card and looks it up in the civil registry. While the registry is down, or without a
 * record, the applicant types the names.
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
    if (answer.outcome === 'unknown') return offerRetry(say, () => take(card))
    if (answer.outcome === 'refused' && !isRegistryDown(answer)) {
      say(refusal())
      return 'refused'
    }
    const person = answer.outcome === 'done' ? answer.data : null
    page.change(({ PersonalInformation: typed, additionalInformation }) => {
      // Drop data that were typed for another card.
      const isOther = !!typed.nationalNumber && typed.nationalNumber !== NationalNumber
      const before = isOther ? emptyPerson : typed
      return {
        ...notUploaded,
        CardFrontSideImage: front.picture,
        CardBackSideImage: back.picture,
        CSPDDataInfo: person,
        PersonalInformation: {
          ...(person ? withRecord(before, person) : before),
          nationalNumber: NationalNumber,
          documentNumber: CardIdNumber,
          documentExpiry: ExpiryDate,
        },
        additionalInformation: { ...additionalInformation, dateOfBirth: birthOfDate },
      }
    })
    page.next()
  }
}
