/** The steps of `Registration` in their order: other screens open them by their place in it. */
export const steps = [
  'MobileNumber',
  'VerificationCode',
  'SetPassword',
  'NationalityInfo',
  'CustomerInfo',
  'CustomerAddress',
  'PermanentAddress',
  'WorkInformation',
  'IncomeInformation',
  'AdditionalInformation',
  'VerificationPin',
  'SetPin',
] as const
export type Step = (typeof steps)[number]

export const placeOf = (step: Step) => steps.indexOf(step)
