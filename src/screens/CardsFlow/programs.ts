import { settings } from '../../settings'

/** The form of a card, as orders name it. */
export const CardFormFactor = { Card: '1', Sticker: '2', Bracelet: '3' } as const
export type CardForm = (typeof CardFormFactor)[keyof typeof CardFormFactor]

/** The programmes of each form. Their codes are texts: "016" and "0016" are two of them. */
const CardProgramCodes: Record<CardForm, string[]> = {
  1: '1000 002 010 001 999 007 008 003 027 0016 011 012 016 017 018 019 020 021 026 028 029'.split(
    ' ',
  ),
  2: ['005', '004', '014', '031'],
  3: ['006', '0015', '030'],
}

export const getCardTypeByProgramNumber = (program: string) =>
  Object.values(CardFormFactor).find((form) => CardProgramCodes[form].includes(program))

/** These are neither renewed nor replaced. */
export const isKept = (program: string) => ['007', '027'].includes(program)

/** The credit card of the annual allowance. */
export const CheckProgramID = () => (settings.isPROD ? '019' : '033')
