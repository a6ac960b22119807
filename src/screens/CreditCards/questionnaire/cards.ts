import { t } from '../../../i18n'
import { toFils } from '../../../utils/amounts'

/** Cards of the classic application with the lowest salary and the limits, in dinars. */
const cards = [
  { code: '3', name: () => t('CreditCards.Standard'), salary: 300, least: 100, most: 500 },
  { code: '2', name: () => t('CreditCards.Platinum'), salary: 750, least: 600, most: 1000 },
  { code: '1', name: () => t('CreditCards.World'), salary: 1500, least: 1100, most: 5000 },
]

export const cardsFor = (salary: string) =>
  cards.filter((card) => toFils(salary) >= card.salary * 1000)

export const cardOf = (code: string) => cards.find((card) => card.code === code) ?? cards[2]!
