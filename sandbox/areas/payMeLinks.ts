import { defineArea, endpoint, refuse, service } from '../define'
import { dinars, toFils } from '../money'
import { walletNumber } from '../state'
import { both } from '../texts'
import { clockTime, jordanTime } from '../times'

type PayMeLink = {
  ReceiverNumber?: string
  Amount?: string
  ENTRY_DATE: string
  /** "0": pending, "1": paid, "2": declined, "3": expired, "4": incomplete. */
  Status: string
  Code_ref: string
  STATUS_DATE?: string
}

declare module '../state' {
  interface State {
    /** The links that were sent, by wallet number, newest first. */
    payMeLinks: Record<string, PayMeLink[]>
  }
}

const link = (
  ReceiverNumber: string,
  Amount: string,
  Status: string,
  Code_ref: string,
  ENTRY_DATE: string,
  STATUS_DATE?: string,
) => ({ ReceiverNumber, Amount, ENTRY_DATE, Status, Code_ref, STATUS_DATE })

/** "YYYY-MM-DD HH:mm" */
const stamp = (time = new Date().toISOString()) => {
  const { year, month, day, hour, minute } = jordanTime(time)
  return `${year}-${month}-${day} ${hour}:${minute}`
}
const stampOf = (days: number, hour: string) => stamp(clockTime(days, hour))

export default defineArea({
  seed: () => ({
    payMeLinks: {
      '0790000001': [
        link('0790000002', '12.500', '0', 'PM40718', stampOf(2, '18:20')),
        link('0771234567', '35.000', '1', 'PM40655', stampOf(13, '09:05'), stampOf(13, '12:40')),
        link('0789876543', '8.000', '3', 'PM39920', stampOf(54, '20:15')),
        // An abandoned link has neither a number nor an amount.
        { ENTRY_DATE: stampOf(60, '08:30'), Status: '4', Code_ref: 'PM39702' },
      ],
    },
  }),

  private: {
    RudazaRuzOvErivHistory: service(
      'TL',
      '',
      ({ state, wallet }) => state.payMeLinks[wallet.number] ?? [],
    ),
  },

  rest: {
    'POST PayMe/RuzOvErivSendURL': endpoint(
      'receiverNumber* amount',
      ({ state, wallet, params, sendSms }) => {
        const receiver = walletNumber(params.receiverNumber)
        if (!/^07\d{8}$/.test(receiver))
          refuse(both('Please enter a valid mobile number.', 'يرجى إدخال رقم هاتف صحيح.'))
        const amount = dinars(toFils(params.amount))
        const refNum = `PM${++state.lastReference}`
        const sendURL = `https://pay.rudaza.example/${refNum}`
        const links = (state.payMeLinks[wallet.number] ??= [])
        links.unshift(link(receiver, amount, '0', refNum, stamp()))
        sendSms(
          receiver,
          both(
            `${wallet.fullName.english} asks you for ${amount} JOD: ${sendURL}`,
            `يطلب منك ${wallet.fullName.arabic} مبلغ ${amount} دينار: ${sendURL}`,
          ),
        )
        return { refNum, sendURL }
      },
    ),
  },
})
