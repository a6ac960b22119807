import { sentDinars, withCurrency } from '../../utils/amounts'

export const amountText = (amount: string) => withCurrency(sentDinars(amount))
