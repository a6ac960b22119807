import { t } from '../../i18n'
import type { PopupMessage } from '../../shared/components/popups/MessageProvider'
import { isAdult } from '../../utils/adults'
import { readDate, jordanNow } from '../../utils/dates'
import type {
  ClassicIdCardBackText,
  ClassicIdCardFrontText,
} from '../../shared/capture/card/cardTexts'

/** The message why a card can't be used to open a wallet, or undefined. */
export function faultOfCard(
  front: Pick<ClassicIdCardFrontText, 'nationalId'>,
  back: Pick<ClassicIdCardBackText, 'NationalNumber' | 'birthOfDate' | 'ExpiryDate'>,
): PopupMessage | undefined {
  if (front.nationalId !== back.NationalNumber)
    return {
      icon: 'error',
      title: t('Registration.IncorrectCapturing'),
      text: t('Registration.CapturingError').trim(),
    }
  if (!isAdult(back.birthOfDate))
    return {
      icon: 'error',
      title: t('Registration.UnderAge'),
      text: t('Registration.UnderAgeText'),
    }
  // The card is valid until the day before its expiry date.
  if (readDate(back.ExpiryDate)?.result.isBefore(jordanNow()))
    return { icon: 'error', title: t('Registration.Expired'), text: t('Registration.ExpiredText') }
}
