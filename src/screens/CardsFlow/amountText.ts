import { withCurrency } from '../../utils/amounts'

/** Formats an amount from the server, without the digits after the third decimal: "1234.5" is "1,234.5". */
export const amountText = (amount: string) =>
  withCurrency(
    amount
      .replace(/(\.\d{3}).*/, '$1')
      .replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ',')),
  )
