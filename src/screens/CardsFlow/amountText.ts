import { withCurrency } from '../../utils/amounts'

/** What a card has paid, as the server writes it but for digits beyond the fils. */
export const amountText = (amount: string) => withCurrency(amount.replace(/(\.\d{3}).*/, '$1'))
