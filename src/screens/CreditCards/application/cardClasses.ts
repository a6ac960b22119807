import { t } from '../../../i18n'

type Fee = { normal: string; reduced: string }

export type CardClass = {
  art: 'standard' | 'platinum' | 'world'
  name: () => string
  /** In dinars, like all amounts here. */
  leastInstalment: string
  /** Empty if there is no fee. */
  annualFee: Fee
  managementFee: Fee
}

const standard: CardClass = {
  art: 'standard',
  name: () => t('CreditCardRequest.Standard'),
  leastInstalment: '20',
  annualFee: { normal: '15', reduced: '' },
  managementFee: { normal: '6.5', reduced: '5' },
}
const platinum: CardClass = {
  art: 'platinum',
  name: () => t('CreditCardRequest.Platinum'),
  leastInstalment: '30',
  annualFee: { normal: '25', reduced: '' },
  managementFee: { normal: '12.5', reduced: '10' },
}
const world: CardClass = {
  art: 'world',
  name: () => t('CreditCardRequest.World'),
  leastInstalment: '100',
  annualFee: { normal: '50', reduced: '25' },
  managementFee: { normal: '40', reduced: '20' },
}

/** By the code in offers and applications. */
export const classByCode = (code: string) => ({ 3: standard, 2: platinum })[code] ?? world

/** By the name in the status of an application. */
export const classByName = (name: string) =>
  ({ World: world, Standard: standard })[name] ?? platinum
