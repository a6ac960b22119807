/** The message of the last field in error, or the empty text when the form is in order. */
export const validateErrorForm = (errors: Record<string, string | null | undefined>) =>
  Object.values(errors).filter(Boolean).at(-1) ?? ''

export const allSameDigit = (pin: string[]) => pin.every((digit) => digit === pin[0])

export const allConsecutiveDigits = (pin: string[]) =>
  pin.every((digit, position) => parseInt(digit, 10) === parseInt(pin[0]!, 10) + position)

/** A PIN that is not too easy to guess. */
export const isValid = (pin: string[]) => !allSameDigit(pin) && !allConsecutiveDigits(pin)

/** The weaker rule of the classic registration: only ascending runs are refused. */
export const isValidPinCode = (pin: string) => !'0123456789'.includes(pin)
