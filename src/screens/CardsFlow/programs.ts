import { settings } from '../../settings'

/** `cardType` of an order. */
export const CardFormFactor = { Card: '1', Sticker: '2', Bracelet: '3' } as const
export type CardForm = (typeof CardFormFactor)[keyof typeof CardFormFactor]

/** Programme codes by card type. They are texts: "016" and "0016" are different programmes. */
const CardProgramCodes: Record<CardForm, string[]> = {
  1: '1000 002 010 001 999 007 008 003 027 0016 011 012 016 017 018 019 020 021 026 028 029'.split(
    ' ',
  ),
  2: ['005', '004', '014', '031'],
  3: ['006', '0015', '030'],
}

export const getCardTypeByProgramNumber = (program: string) =>
  Object.values(CardFormFactor).find((form) => CardProgramCodes[form].includes(program))

export const isReplaceable = (program: string) => !['007', '027'].includes(program)

/** Programme of the annual allowance card. */
export const CheckProgramID = () => (settings.isPROD ? '019' : '033')
