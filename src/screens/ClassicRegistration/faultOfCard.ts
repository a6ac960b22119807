import dayjs from 'dayjs'
import { t } from '../../i18n'
import type { PopupMessage } from '../../shared/components/popups/MessageProvider'
import { readDate } from '../../utils/dates'
import type { ClassicIdCardBackText, ClassicIdCardFrontText } from '../capture/card/cardTexts'
import { ADULT } from './asked/additional'

/** Why no wallet can be opened with a card, or nothing. */
export function faultOfCard(
  front: Pick<ClassicIdCardFrontText, 'nationalId'>,
  back: Pick<ClassicIdCardBackText, 'NationalNumber' | 'birthOfDate' | 'ExpiryDate'>,
): PopupMessage | undefined {
  if (front.nationalId !== back.NationalNumber)
    return {
      icon: 'error',
      title: t('Registration.TwoCards'),
      text: t('Registration.TwoCardsText'),
    }
  const now = dayjs()
  if (readDate(back.birthOfDate)?.result.add(ADULT, 'year').isAfter(now))
    return {
      icon: 'error',
      title: t('Registration.UnderAge'),
      text: t('Registration.UnderAgeText'),
    }
  // It ends with the day before.
  if (readDate(back.ExpiryDate)?.result.isBefore(now))
    return { icon: 'error', title: t('Registration.Expired'), text: t('Registration.ExpiredText') }
}
