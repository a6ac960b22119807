import type { DeliveryTemplateField, IRRecipient } from '../../services/remittances'
import type { IRSettings } from '../../store/flowForms'

/** Marks the countries for which the state is needed too. */
export const specialCase = (country: string): NonNullable<IRSettings['SpecialCaseData']> =>
  country === 'US' ? { isUSA: true } : country === 'MX' ? { isMexico: true } : {}

function readAnswers(text: string): DeliveryTemplateField[] | undefined {
  try {
    const answers: unknown = JSON.parse(text || '[]')
    if (Array.isArray(answers)) return answers
  } catch {
    // The saved answers are no valid JSON.
  }
}

const item = (Code: string, Description = Code) => ({ Code, Description })

/**
 * A draft for a saved receiver, complete but for the amount. Undefined if the saved answers for the
 * delivery can't be read.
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
