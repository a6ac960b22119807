import { t } from '../i18n'
import { navigate } from '../navigation/navigationRef'
import { InitCashOperation } from '../services/InitCashOperation'
import { CashInOut } from '../services/payments/cash'
import { CalculateTransactionFees } from '../services/payments/fees'
import { toFils } from '../utils/amounts'
import type { CashData } from './descriptor'
import { line, type Family } from './rules'

const { Operation, Source } = InitCashOperation

const ask = (operation: string, data: CashData, MSGGUID: string, pin: string) =>
  CashInOut({
    Operation: operation,
    Operationsource: data.transactionType,
    Amount: data.amount,
    MSGGUID,
    Password: pin,
  })

/** How long a code is valid, in milliseconds. */
const LIFETIME = 5 * 60_000

const answerOf = (code: unknown, madeAt: number) => ({
  response: { Data: String(code) },
  endsAt: madeAt + LIFETIME,
})

const identity = ({ transactionType, amount }: CashData) => [transactionType, toFils(amount)]
const rows = ({ transactionCannel }: CashData) => [line(t('CICO.Channel'), transactionCannel)]

export default {
  'Cash In': {
    identity: ({ CashInData }) => identity(CashInData),
    quote: ({ CashInData }) => CalculateTransactionFees('202=>OTPCashIN', CashInData.amount),
    rows: ({ CashInData }) => rows(CashInData),
    purpose: () => t('CICO.CashIn'),
    pay: ({ CashInData }, { pin }) => ask(Operation.CashIn, CashInData, '', pin),
    // The service takes no message id here, but a second code does no harm: money moves when cash does.
    isIdempotent: () => true,
    isRequest: true,
    codeLifetime: 0,
    next: (code, _, __, paidAt) => navigate('CashInOtp', answerOf(code, paidAt)),
  },
  'Cash Out': {
    identity: ({ CashOutData }) => identity(CashOutData),
    quote: ({ CashOutData }) =>
      CalculateTransactionFees(
        CashOutData.transactionType === Source.ATM ? '203=>OTPCashOutATM' : '204=>OTPCashOutAgent',
        CashOutData.amount,
      ),
    rows: ({ CashOutData }) => rows(CashOutData),
    purpose: () => t('CICO.CashOut'),
    pay: ({ CashOutData }, { messageId, pin }) =>
      ask(Operation.CashOut, CashOutData, messageId, pin),
    isIdempotent: () => true,
    isRequest: true,
    codeLifetime: LIFETIME,
    needsBalance: true,
    notice: () => t('CICO.FessDisclaimer'),
    next: (code, _, __, paidAt) => navigate('CashOutOtp', answerOf(code, paidAt)),
  },
} satisfies Family<'Cash In' | 'Cash Out'>
