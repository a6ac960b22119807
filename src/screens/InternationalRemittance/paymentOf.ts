import type { InternationalRemittanceData, PaymentOf } from '../../payments/descriptor'
import type { CodeItem } from '../../services/remittances'
import type { IRSettings } from '../../store/flowForms'

const item = (given?: Partial<CodeItem> | ''): CodeItem => ({
  Code: '',
  Description: '',
  ...(given || {}),
})

/** Converts a draft to a payment. `addRecipient` saves the receiver for the next remittance. */
export function paymentOf(
  draft: IRSettings,
  addRecipient: InternationalRemittanceData['addRecipient'],
): PaymentOf<'International Remittances'> {
  const { Calculation, DeliveryService } = draft
  const nationality = item(draft.recipientNationality)
  return {
    paymentType: 'International Remittances',
    IsHaveReceipt: false,
    InternationalRemittanceData: {
      ExtraData: draft.ExtraData,
      RecipientRelationship: item(draft.RecipientRelationship),
      SendAmount: Calculation?.amount ?? '',
      quoted: Calculation,
      TemplateID: DeliveryService?.TemplateID ?? '',
      State: draft.State,
      city: draft.City,
      WUNumber: draft.WUNumber,
      country: item(draft.Country),
      currency: item(draft.Currency),
      deliveryService: item(DeliveryService),
      reasonForSending: draft.reasonForSending?.Code ?? '',
      receiverCountry: nationality.Code,
      receiverCountryName: nationality.Description,
      receiverFirstName: draft.firstName ?? '',
      receiverMidName: draft.middleName,
      receiverLastName: draft.lastName ?? '',
      addRecipient,
      exchangeRate: Calculation?.exchangeRate ?? '',
      SpecialCaseData: draft.SpecialCaseData ?? {},
    },
  }
}
