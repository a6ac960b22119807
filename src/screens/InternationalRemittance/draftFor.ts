import type { DeliveryTemplateField, IRRecipient } from '../../services/remittances'
import type { IRSettings } from '../../store/flowForms'

/** Countries whose states, too, have to be told. */
export const specialCase = (country: string): NonNullable<IRSettings['SpecialCaseData']> =>
  country === 'US' ? { isUSA: true } : country === 'MX' ? { isMexico: true } : {}

function readAnswers(text: string): DeliveryTemplateField[] | undefined {
  try {
    const answers: unknown = JSON.parse(text || '[]')
    if (Array.isArray(answers)) return answers
  } catch {
    // What was kept can't be read any more.
  }
}

const item = (Code: string, Description = Code) => ({ Code, Description })

/**
 * A remittance to somebody who was sent money before: all but the amount is known. There is none when
 * the answers for the delivery can't be read.
 */
export function draftFor(saved: IRRecipient): IRSettings | undefined {
  const ExtraData = readAnswers(saved.Extradata)
  if (!ExtraData) return
  const state = saved.RecieverStateCode
  return {
    isKnown: true,
    ExtraData,
    SpecialCaseData: specialCase(saved.DstCountryCode),
    firstName: saved.RecieverFirstName,
    middleName: saved.RecieverMidName,
    lastName: saved.RecieverLastName,
    recipientNationality: item(saved.Country_Iso_code, saved.CountryName),
    Country: item(saved.DstCountryCode, saved.DstCountryName),
    State: { ...item(state, saved.RecieverStateDesc), StateCode: state },
    City: { Code: saved.RecieverCity, CityCode: saved.RecieverCity },
    Currency: item(saved.DstCurrencyCode),
    DeliveryService: {
      ...item(saved.WUCODE, saved.WU_DelivetyDesc),
      TemplateID: saved.WU_TEMPLATEID,
    },
    RecipientRelationship: item(saved.RECIPIENT_RELATIONSHIP),
    reasonForSending: item(saved.REASON_FOR_SENDING),
    WUNumber: '',
  }
}
