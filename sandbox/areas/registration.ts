import { isNumberProven } from '../codes'
import { defineArea, emptyReply, endpoint, openService, refuse, reply, type Call } from '../define'
import { findWallet, walletNumber } from '../state'
import { both } from '../texts'
import { newWallet } from './wallets'

type Registration = Record<string, string> & { walletID: string }

declare module '../state' {
  interface State {
    /** Submitted registrations by their reference. */
    registrations: Record<string, Registration>
  }
}

const taken = both('This number has a wallet already.', 'لهذا الرقم محفظة بالفعل.')

const nameOf = (form: Registration, side: 'Front' | 'Back') =>
  ['firstName', 'secondName', 'thirdName', 'lastName']
    .map((part) => form[part + side])
    .filter(Boolean)
    .join(' ')

/** Converts a date to "YYYY-MM-DD", also from "DD/MM/YYYY". */
const isoDate = (date = '') => date.slice(0, 10).split('/').reverse().join('-')

/** Opens the wallet of a registration. The PIN is set in a later call. */
function openWallet({ state, params }: Call) {
  const form = state.registrations[params.registrationID ?? '']
  if (!form) return refuse(both('There is no such registration.', 'لا يوجد طلب تسجيل كهذا.'))
  const number = walletNumber(form.walletID)
  if (findWallet(state, number)) refuse(taken)
  const isAgreed = params.IsCliqTCAgreed === '1'
  const wallet = newWallet(number, both(nameOf(form, 'Front'), nameOf(form, 'Back')), {
    password: params.password,
    pin: '',
    nationalId: form.nationalIDBack || form.nationalIDFront || form.passportNumber,
    documentNumber: form.idNumberBack,
    birthDate: isoDate(form.dateOfBirthFront),
    registration: { requestId: params.registrationID, isSetPin: false },
    cliq: { isRegistered: params.AddCliqService === '1', isAgreed, isLinked: isAgreed },
  })
  state.wallets[number] = wallet
}

export default defineArea({
  seed: () => ({ registrations: {} }),

  public: {
    VQ_IsCustomerRegistered: openService(
      'LanguageID IDType IDValue Nationality MSISDN',
      ({ state, params }) => {
        const isTaken = Object.values(state.wallets).some(({ nationalId, documentNumber }) =>
          [nationalId, documentNumber].includes(params.IDValue),
        )
        return isTaken ? reply({ Response: 0, IsRegistered: true }) : emptyReply
      },
    ),
  },

  rest: {
    'POST Registrations/Create': endpoint(
      'walletID* verificationCode* ...',
      ({ state, params }) => {
        const { walletID, verificationCode } = params
        if (findWallet(state, walletID)) refuse(taken)
        if (!isNumberProven(state, walletID, verificationCode))
          refuse(both('The verification code is wrong.', 'رمز التحقق غير صحيح.'))
        const referenceId = String(++state.lastReference)
        state.registrations[referenceId] = params
        return { data: { referenceId } }
      },
    ),
    'POST Registrations/RegisterWallet': endpoint('registrationID password* ...', openWallet),
    'POST Registrations/RegisterWalletNew': endpoint(
      'registrationID password* IsCliqTCAgreed=1|2 AddCliqService=1|2 alias',
      openWallet,
    ),
  },
})
