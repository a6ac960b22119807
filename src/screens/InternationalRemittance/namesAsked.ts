import { t } from '../../i18n'
import type { AskedField } from '../../shared/askedFields'
import { keepLetters } from '../../utils/inputRules'
import { inLatin } from '../../utils/rules'

export type ReceiverNames = { firstName: string; middleName: string; lastName: string }

type Options = { maxLength: number; firstMissing: string; lastMissing: string }

/** The fields for the receiver's names, in Latin letters as on their ID. */
export function namesAsked<Values extends Partial<ReceiverNames>>({
  maxLength,
  firstMissing,
  lastMissing,
}: Options) {
  const filter = (typed = '') => keepLetters(typed)
  const common = { as: 'text' as const, maxLength, filter, rules: [inLatin] }
  const titles = {
    first: t('IRFlow.FirstName'),
    middle: t('IRFlow.MiddleName'),
    last: t('IRFlow.LastName'),
  }
  const asked: AskedField<Partial<ReceiverNames>>[] = [
    { ...common, name: 'firstName', title: titles.first, required: firstMissing },
    { ...common, name: 'middleName', title: titles.middle },
    { ...common, name: 'lastName', title: titles.last, required: lastMissing },
  ]
  return asked as unknown as AskedField<Values>[]
}

export const fullName = (...names: (string | undefined)[]) =>
  names
    .map((name) => name?.trim())
    .filter(Boolean)
    .join(' ')
