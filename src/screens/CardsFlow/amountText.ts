import { withCurrency } from '../../utils/amounts'

/** Formats an amount from the server, without the digits after the third decimal. */
export const amountText = (amount: string) => withCurrency(amount.replace(/(\.\d{3}).*/, '$1'))
