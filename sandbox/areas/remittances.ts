import { breach, defineArea, refuse, reply, service } from '../define'
import { book, refund, pay } from '../ledger'
import { codes } from '../lookup'
import { dinars, toFils } from '../money'
import { readTable } from '../readTable'
import type { Wallet } from '../state'
import { priceOf } from '../tariff'
import { both } from '../texts'
import { clockTime, jordanTime, monthFirstTime } from '../times'
import { quote } from './fees'
import { needsUpdate } from './kyc'

type Recipient = Record<
  | 'RecieverFirstName'
  | 'RecieverMidName'
  | 'RecieverLastName'
  | 'DstCountryCode'
  | 'DstCountryName'
  | 'DstCurrencyCode'
  | 'Country_Iso_code'
  | 'CountryName'
  | 'RecieverStateDesc'
  | 'RecieverStateCode'
  | 'RecieverCity'
  | 'WU_DelivetyDesc'
  | 'WUCODE'
  | 'WU_TEMPLATEID'
  | 'Extradata'
  | 'RECIPIENT_RELATIONSHIP'
  | 'REASON_FOR_SENDING',
  string
>
type Remittance = {
  reference: string
  at: string
  firstName: string
  lastName: string
  country: string
  /** In dinars. */
  amount: string
  /** The amount that the receiver gets, with its currency. */
  received: string
  /** "AVAILABLE" until the receiver has collected the money. */
  status: 'AVAILABLE' | 'PAID' | 'Refund' | 'Canceled'
}

/** A remittance that was validated and still has to be confirmed. */
type Checked = Pick<Remittance, 'firstName' | 'lastName' | 'country' | 'received'> & {
  holder: string
  /** In fils. */
  amount: number
  /** The recipient to save once the money is sent, or null. */
  saved: Recipient | null
}

declare module '../state' {
  interface State {
    /** By the reference that the confirmation must contain. */
    checkedRemittances: Record<string, Checked>
  }
  interface Wallet {
    recipients: Recipient[]
    /** Newest first. */
    remittances: Remittance[]
  }
}

const names = {
  english: new Intl.DisplayNames('en', { type: 'region' }),
  arabic: new Intl.DisplayNames('ar', { type: 'region' }),
}
const moneyNames = {
  english: new Intl.DisplayNames('en', { type: 'currency' }),
  arabic: new Intl.DisplayNames('ar', { type: 'currency' }),
}
const named = (shown: typeof names, code: string) =>
  both(shown.english.of(code)!, shown.arabic.of(code)!)

/** The currencies in which each country pays out. */
const currencies: Record<string, string[]> = {
  EG: ['EGP', 'USD'],
  SY: ['SYP', 'USD'],
  IQ: ['IQD', 'USD'],
  LB: ['USD'],
  PS: ['ILS', 'JOD', 'USD'],
  SA: ['SAR'],
  AE: ['AED', 'USD'],
  KW: ['KWD'],
  QA: ['QAR'],
  BH: ['BHD'],
  OM: ['OMR'],
  YE: ['YER', 'USD'],
  SD: ['SDG'],
  TN: ['TND'],
  MA: ['MAD'],
  DZ: ['DZD'],
  TR: ['TRY', 'USD', 'EUR'],
  GB: ['GBP'],
  DE: ['EUR'],
  FR: ['EUR'],
  IT: ['EUR'],
  ES: ['EUR'],
  SE: ['SEK'],
  RO: ['RON', 'EUR'],
  US: ['USD'],
  CA: ['CAD'],
  MX: ['MXN', 'USD'],
  AU: ['AUD'],
  IN: ['INR'],
  PK: ['PKR'],
  BD: ['BDT'],
  LK: ['LKR'],
  NP: ['NPR'],
  PH: ['PHP', 'USD'],
  ID: ['IDR'],
  MY: ['MYR'],
  CN: ['CNY', 'USD'],
  KE: ['KES'],
  ET: ['ETB'],
}

/** Exchange rates for one dinar. */
const rates = Object.fromEntries(
  `EGP 67.9 SYP 18330 USD 1.41 IQD 1847 ILS 5.15 JOD 1 SAR 5.28 AED 5.17 KWD 0.433 QAR 5.13 BHD 0.531
  OMR 0.542 YER 352 SDG 847 TND 4.38 MAD 14.1 DZD 189 TRY 45.6 EUR 1.29 GBP 1.11 SEK 14.7 RON 6.43
  CAD 1.93 MXN 28.2 AUD 2.16 INR 118 PKR 393 BDT 168 LKR 422 NPR 189 PHP 79.8 IDR 22900 MYR 6.62
  CNY 10.2 KES 182 ETB 176`
    .split(/\s+/)
    .flatMap((code, index, all) => (index % 2 ? [] : [[code, Number(all[index + 1])] as const])),
)

const usaStates = `AL Alabama,AK Alaska,AZ Arizona,AR Arkansas,CA California,CO Colorado,
CT Connecticut,DE Delaware,FL Florida,GA Georgia,HI Hawaii,ID Idaho,IL Illinois,IN Indiana,IA Iowa,
KS Kansas,KY Kentucky,LA Louisiana,ME Maine,MD Maryland,MA Massachusetts,MI Michigan,MN Minnesota,
MS Mississippi,MO Missouri,MT Montana,NE Nebraska,NV Nevada,NH New Hampshire,NJ New Jersey,
NM New Mexico,NY New York,NC North Carolina,ND North Dakota,OH Ohio,OK Oklahoma,OR Oregon,
PA Pennsylvania,RI Rhode Island,SC South Carolina,SD South Dakota,TN Tennessee,TX Texas,UT Utah,
VT Vermont,VA Virginia,WA Washington,WV West Virginia,WI Wisconsin,WY Wyoming`
  .split(/,\s*/)
  .map((state) => ({ Code: state.slice(0, 2), Description: state.slice(3) }))

const mexicoStates = readTable(`
  CDMX | Ciudad de México | Ciudad de México, Coyoacán, Tlalpan
  JAL  | Jalisco          | Guadalajara, Zapopan, Puerto Vallarta
  NL   | Nuevo León       | Monterrey, San Nicolás, Guadalupe
  PUE  | Puebla           | Puebla, Cholula, Tehuacán
  YUC  | Yucatán          | Mérida, Valladolid
`).map(([StateCode = '', StateDescription = '', cities = '']) => ({
  StateCode,
  StateDescription,
  CityData: cities.split(', ').map((CityDescription, index) => ({
    Code: 'MX',
    CityCode: `${StateCode}${index + 1}`,
    CityDescription,
  })),
}))

const relationships = codes(`
  1 | Parent            | أحد الوالدين
  2 | Spouse            | زوج أو زوجة
  3 | Child             | ابن أو ابنة
  4 | Brother or sister | أخ أو أخت
  5 | Other relative    | قريب آخر
  6 | Friend            | صديق
`)
const reasons = codes(`
  1 | Family support   | إعالة الأسرة
  2 | Study costs      | مصاريف دراسية
  3 | Medical costs    | مصاريف علاج
  4 | Gift             | هدية
  5 | Travel costs     | مصاريف سفر
  6 | Savings          | ادخار
`)
const cancelReasons = codes(`
  1 | Wrong name              | الاسم غير صحيح
  2 | Wrong country           | الدولة غير صحيحة
  3 | No longer needed        | لم تعد هناك حاجة
  4 | The receiver can't go   | المستلم لا يستطيع الحضور
`)

const NO_TEMPLATE = '0000'
const BANK = '4100'

const cash = {
  Code: '000',
  Description: both('Cash in minutes', 'نقداً خلال دقائق'),
  TemplateID: NO_TEMPLATE,
}
const deposit = {
  Code: '500',
  Description: both('To a bank account', 'إلى حساب بنكي'),
  TemplateID: BANK,
}

const field = (
  Code: string,
  ExpectedDataType: string,
  DisplayName: ReturnType<typeof both>,
  own = {},
) => ({
  Code,
  DisplayName,
  ExpectedDataType,
  ExpectedData: '',
  ExpectedDataCount: '0',
  ISMandatory: 'Yes',
  ValDescription: '',
  ...own,
})

const bankTemplate = [
  field('BANK', 'COMBO', both('Bank', 'البنك'), {
    ExpectedData: codes(`
      NATL  | National Bank   | البنك الوطني
      UNIT  | United Bank     | البنك المتحد
      DE-LT | Delta Bank      | بنك الدلتا
    `),
    ExpectedDataCount: '3',
  }),
  field('ACCOUNT', 'DIGIT', both('Account number', 'رقم الحساب')),
  field('BRANCH', 'TEXT', both('Branch', 'الفرع'), { ISMandatory: 'No' }),
]

const recipient = (
  RecieverFirstName: string,
  RecieverLastName: string,
  country: string,
  RECIPIENT_RELATIONSHIP: string,
): Recipient => ({
  RecieverFirstName,
  RecieverMidName: '',
  RecieverLastName,
  DstCountryCode: country,
  DstCountryName: names.english.of(country)!,
  DstCurrencyCode: currencies[country]![0]!,
  Country_Iso_code: country,
  CountryName: names.english.of(country)!,
  RecieverStateDesc: '',
  RecieverStateCode: '',
  RecieverCity: '',
  WU_DelivetyDesc: cash.Description.english,
  WUCODE: cash.Code,
  WU_TEMPLATEID: cash.TemplateID,
  Extradata: '',
  RECIPIENT_RELATIONSHIP,
  REASON_FOR_SENDING: '1',
})

const remittance = (
  days: number,
  reference: string,
  firstName: string,
  lastName: string,
  country: string,
  amount: string,
  received: string,
  status: Remittance['status'],
): Remittance => ({
  reference,
  at: clockTime(days, '19:12'),
  firstName,
  lastName,
  country,
  amount,
  received,
  status,
})

/** Converts an amount in fils to another currency. */
const converted = (amount: number, currency: string) => (amount / 1000) * rates[currency]!
const shownSum = (sum: number) =>
  sum.toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 })

/** Finds a remittance, and refuses the call if the money was collected or returned already. */
const findOpen = ({ remittances }: Wallet, reference: string) => {
  const found = remittances.find((row) => row.reference === reference)
  if (!found) return breach(`There is no remittance "${reference}"`)
  if (found.status !== 'AVAILABLE')
    refuse(both('This transfer can no longer be changed.', 'لم يعد بالإمكان تعديل هذه الحوالة.'))
  return found
}

/** The control number of the remittance partner, which has ten digits. */
const controlNumber = (reference: string) => reference.padStart(10, '4718203300')

export default defineArea({
  seed: () => ({
    checkedRemittances: {},
    wallets: {
      '0790000001': {
        recipients: [
          recipient('Mona', 'Abdelrahman', 'EG', '4'),
          recipient('Emre', 'Yilmaz', 'TR', '6'),
          recipient('Omar', 'Haddad', 'DE', '4'),
        ],
        remittances: [
          remittance(
            2,
            '88120',
            'Mona',
            'Abdelrahman',
            'EG',
            '120.000',
            '8,150.00 EGP',
            'AVAILABLE',
          ),
          remittance(32, '87311', 'Mona', 'Abdelrahman', 'EG', '120.000', '8,090.00 EGP', 'PAID'),
          remittance(62, '86502', 'Emre', 'Yilmaz', 'TR', '120.000', '5,480.00 TRY', 'PAID'),
          remittance(71, '86217', 'Omar', 'Haddad', 'DE', '50.000', '64.80 EUR', 'Refund'),
          remittance(92, '85733', 'Mona', 'Abdelrahman', 'EG', '120.000', '7,960.00 EGP', 'PAID'),
        ],
      },
    },
  }),

  private: {
    VQ_IR_GetDestCountry: service('TL', '', () =>
      Object.keys(currencies).map((Code) => ({ Code, Description: named(names, Code) })),
    ),
    VQ_IR_GetUSAStates: service('TL', '', () => usaStates),
    VQ_IR_GetMexicoCityState: service('TL', '', () => mexicoStates),
    VQ_IR_recipient_Relationship: service('TL', '', () => relationships),
    VQ_IR_GetIRReasons: service('TL', '', () => reasons),
    VQ_IR_GetCancelReasons: service('TL', 'RefID', () => cancelReasons),

    VQ_IR_GetCountrycurrencies: service('TL', 'CountryCode', ({ params }) =>
      (currencies[params.CountryCode] ?? []).map((Code) => ({
        Code,
        Description: named(moneyNames, Code),
      })),
    ),

    VQ_IR_GetDeliveryService: service('TL', 'CountryCode CurrencyCode', ({ params }) =>
      params.CurrencyCode === 'USD' ? [cash] : [cash, deposit],
    ),

    VQ_IR_GetDeliveryTemplate: service('TL', 'CountryCode CurrencyCode TemplateID', ({ params }) =>
      params.TemplateID === BANK
        ? bankTemplate
        : refuse(both('There is no such template.', 'لا يوجد مثل هذا النموذج.')),
    ),

    VQ_IR_GetRemittancerecipient: service('T', 'LanguageID', ({ wallet }) => {
      // The client recognises this text and offers the update.
      if (needsUpdate(wallet)) refuse('Please update your information')
      return wallet.recipients.length
        ? wallet.recipients
        : reply({ Response: 0, Msg: both('No recipients yet', 'لا يوجد مستلمون بعد'), Data: [] })
    }),

    VQ_IR_DeleteRemitancerecipient: service(
      'TL',
      'CountryIsoCode CountryName Extradata RecieverFirstName RecieverLastName RecieverMidName WUCODE WUTEMPLATEID',
      ({ wallet, params }) => {
        const index = wallet.recipients.findIndex(
          (row) =>
            row.Country_Iso_code === params.CountryIsoCode &&
            row.RecieverFirstName === params.RecieverFirstName &&
            row.RecieverLastName === params.RecieverLastName &&
            row.WUCODE === params.WUCODE,
        )
        if (index < 0) return breach('There is no such recipient')
        wallet.recipients.splice(index, 1)
      },
    ),

    VQ_IR_CalculateRemitanceAmount: service(
      'TL',
      'CityCode Des_Country_iso_code Des_currency_iso_code Recieved_Amount Send_Amount StateCode',
      ({ state, params }) => {
        const { Des_currency_iso_code: currency, Recieved_Amount, Send_Amount } = params
        const isSent = Send_Amount !== '0'
        if (isSent === (Recieved_Amount !== '0')) breach('One of the two amounts drives, not both')
        // Rounded up, so that the receiver never gets less than requested.
        const amount = isSent
          ? toFils(Send_Amount)
          : Math.ceil(Number(Recieved_Amount) / rates[currency]! / 0.01 - 1e-9) * 10
        const { fee, total } = priceOf(state, '300', amount)
        return [cash, deposit].map(({ Code }) => ({
          wu_product: { code: Code },
          SendAmount: dinars(amount),
          RecievedAmount: converted(amount, currency).toFixed(2),
          fees: dinars(fee),
          TotalSendAmount: dinars(total),
          exchange_rate: currency === 'JOD' ? undefined : rates[currency]!.toLocaleString('en'),
        }))
      },
      { success: 'data' },
    ),

    VQ_IR_ValidateTRX: service(
      'TL',
      'AddRecpient=0|1 CityCode DelvrySrvCode Des_Country_iso_code Des_currency_iso_code PromoCode RecieverData Recipient_Relationship Send_Amount StateCode TemplateID WUNumber reason_for_sending receiver_CountryIsoCode receiver_CountryName receiver_Mid_name receiver_first_name receiver_last_name',
      (call) => {
        const { state, wallet, params } = call
        const { Des_Country_iso_code: country, Des_currency_iso_code: currency } = params
        if (!currencies[country]?.includes(currency))
          refuse(both("We can't send money there.", 'لا يمكن إرسال الأموال إلى هناك.'))
        const { amount, fee, total, promoText } = quote(
          call,
          '300',
          params.Send_Amount,
          params.PromoCode,
        )
        const gets = shownSum(converted(amount, currency))
        const RefID = String(++state.lastReference)
        state.checkedRemittances[RefID] = {
          holder: wallet.number,
          amount,
          country,
          firstName: params.receiver_first_name,
          lastName: params.receiver_last_name,
          received: `${gets} ${currency}`,
          saved:
            params.AddRecpient === '0'
              ? null
              : {
                  RecieverFirstName: params.receiver_first_name,
                  RecieverMidName: params.receiver_Mid_name,
                  RecieverLastName: params.receiver_last_name,
                  DstCountryCode: country,
                  DstCountryName: names.english.of(country)!,
                  DstCurrencyCode: currency,
                  Country_Iso_code: params.receiver_CountryIsoCode,
                  CountryName: params.receiver_CountryName,
                  RecieverStateDesc: params.StateCode,
                  RecieverStateCode: params.StateCode,
                  RecieverCity: params.CityCode,
                  WU_DelivetyDesc: [cash, deposit].find(
                    ({ Code }) => Code === params.DelvrySrvCode,
                  )!.Description.english,
                  WUCODE: params.DelvrySrvCode,
                  WU_TEMPLATEID: params.TemplateID,
                  Extradata: params.RecieverData,
                  RECIPIENT_RELATIONSHIP: params.Recipient_Relationship,
                  REASON_FOR_SENDING: params.reason_for_sending,
                },
        }
        return {
          RefID,
          RecievedAmount: gets,
          Fee: dinars(fee),
          TotalAmount: dinars(total),
          PromoDesc: promoText,
        }
      },
      { success: 'one' },
    ),

    VQ_IR_ConfirmRemitance: service('TL', 'RefID PromoCode MSGGUID {PIN}', (call) => {
      const { state, wallet, params } = call
      const checked = state.checkedRemittances[params.RefID]
      if (checked?.holder !== wallet.number)
        return breach(`There is no checked remittance "${params.RefID}"`)
      const { holder: _, saved, amount, ...remittance } = checked
      const place = names.english.of(checked.country)!
      const sent = pay(call, { code: '300', amount, place, promoCode: params.PromoCode })
      const { reference, at } = sent
      wallet.remittances.unshift({
        ...remittance,
        reference,
        at,
        amount: dinars(amount),
        status: 'AVAILABLE',
      })
      if (saved) wallet.recipients.unshift(saved)
      delete state.checkedRemittances[params.RefID]
      return {
        MTCN: controlNumber(reference),
        Refrence: reference,
        SenderName: wallet.fullName.english,
        TotalEarnedPoint: String(Math.floor(amount / 10_000)),
      }
    }),

    VQ_IR_ModifyRemittance: service(
      'TL',
      'RecieverFirstName RecieverMidName RecieverLastName RefID',
      ({ wallet, params }) => {
        const remittance = findOpen(wallet, params.RefID)
        remittance.firstName = params.RecieverFirstName
        remittance.lastName = params.RecieverLastName
      },
      { success: 'one' },
    ),

    VQ_IR_CancelRemittance: service('TL', 'CancelReasonCode RefID', ({ state, wallet, params }) => {
      const remittance = findOpen(wallet, params.RefID)
      if (!cancelReasons.some(({ Code }) => Code === params.CancelReasonCode))
        return breach(`There is no reason "${params.CancelReasonCode}"`)
      const dayOf = (time: string) => Object.values(jordanTime(time)).slice(0, 3).join()
      const isToday = dayOf(remittance.at) === dayOf(new Date().toISOString())
      const paid = wallet.transactions.find(({ reference }) => reference === params.RefID)
      // The fee is refunded only on the day of the transfer.
      if (isToday && paid) refund(state, wallet, paid)
      else book(state, wallet, { kind: 'Refund', amount: toFils(remittance.amount) })
      remittance.status = 'Canceled'
      return reply({
        Response: 1,
        Msg: both('Your transfer was cancelled.', 'تم إلغاء حوالتك.'),
        Data: null,
      })
    }),

    VQ_IR_GetRemittanceHistory: service('TLN', '', ({ wallet, language }) => {
      const history = wallet.remittances.map((row) => ({
        RefID: row.reference,
        TransactionID: row.reference,
        RecieverFirstName: row.firstName,
        RecieverLastName: row.lastName,
        Amount: row.amount,
        RecievedAmount: row.received,
        WUStatus: row.status,
        Trxdate: monthFirstTime(row.at),
        MTCN: controlNumber(row.reference),
        Dest_country: names[language].of(row.country),
        MpayRefNumber: row.reference,
      }))
      // If there are no transfers, the service returns one empty row.
      return history.length ? history : [{ RefID: null, Amount: '', MTCN: '', Trxdate: '' }]
    }),
  },
})
