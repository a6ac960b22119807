/** Formats an amount in a foreign currency: "8,150.00 EGP". */
export function foreignAmount(amount: string, currency: string) {
  const [whole = '', fraction = ''] = amount.replaceAll(',', '').split('.')
  return `${whole.replace(/\B(?=(\d{3})+$)/g, ',')}.${fraction.padEnd(2, '0')}\u00A0${currency}`
}
