import { randomInt } from 'node:crypto'
import { defineArea, entityList, refuse, service } from '../define'
import { pay } from '../ledger'
import { toFils } from '../money'
import { logo, scene, type Tone } from '../pictures'
import { readTable } from '../readTable'
import { recordId } from '../recordId'
import type { State } from '../state'
import { both, InBothLanguages, type Both } from '../texts'
import { clockTime, jordanTime } from '../times'

type Region = { requestId: string; code: string; name: Both }
type Voucher = {
  requestId: string
  name: Both
  description: Both
  price: string
  denominationId: string
  mainImage: string
  coverImage: string
  isAvailable: boolean
  digitalVoucherRegions?: Region
  digitalVoucherProviderRQid: string
}
type Provider = {
  requestId: string
  code: string
  name: Both
  mainImage: string
  digitalVoucherRegionRQid: string
  categoryRQid: string
}
type Category = { requestId: string; code: string; name: Both; digitalVouchers?: Voucher[] }
type Purchase = {
  name: Both
  at: string
  price: string
  isGift: boolean
  receiver: string
  email: string
  serial: string
  code: string
  note: string
}

declare module '../state' {
  interface Wallet {
    /** Newest first. */
    vouchers: Purchase[]
  }
  interface State {
    digitalVouchers: {
      regions: Region[]
      categories: Category[]
      providers: Provider[]
      vouchers: Voucher[]
    }
  }
}

// The client has these codes built in, and chooses the flags by them.
const regions: Region[] = readTable(`
  7  | Global        | عالمي
  2  | Great Britain | بريطانيا
  5  | Saudi Arabia  | السعودية
  3  | UAE           | الإمارات
  1  | USA           | الولايات المتحدة
  10 | Jordan        | الأردن
`).map(([code = '', english = '', arabic = '']) => ({
  requestId: recordId(`region ${code}`),
  code,
  name: both(english, arabic),
}))

const categoryTable = readTable(`
  GAME | Games             | ألعاب
  MUSC | Music and films   | موسيقى وأفلام
  SHOP | Shopping          | تسوق
  APPS | Apps              | تطبيقات
  BOOK | Books             | كتب
`)

// Columns: category, region, tone, icon, prices in dinars, English name, Arabic name.
const providerTable = readTable(`
  GAME | 7  | navy | gamepad-2    | 5 10 25 50     | Playora          | بلايورا
  GAME | 7  | pink | joystick     | 3 8 15         | Kubeland         | كيوب لاند
  GAME | 5  | blue | swords       | 4 12           | Desert Legends   | أساطير الصحراء
  MUSC | 7  | green | audio-lines | 5 13           | Tunely           | تيونلي
  MUSC | 3  | pink | clapperboard | 8 20           | Streamly         | ستريملي
  SHOP | 10 | blue | shopping-bag | 10 20 50       | Souq Online      | سوق أونلاين
  SHOP | 2  | navy | shirt        | 15 30          | Thread & Co      | ثريد
  APPS | 1  | sky  | smartphone   | 7 18 35        | Appora           | أبورا
`)

const categoryId = (code: string) => recordId(`voucher category ${code}`)
const providerId = (name: string) => recordId(`voucher provider ${name}`)
const regionOf = (code: string) => regions.find((region) => region.code === code)!

const providers: Provider[] = providerTable.map(
  ([category = '', region = '', , , , english = '', arabic = ''], index) => ({
    requestId: providerId(english),
    code: String(index + 1),
    name: both(english, arabic),
    mainImage: logo(english),
    digitalVoucherRegionRQid: regionOf(region).requestId,
    categoryRQid: categoryId(category),
  }),
)

const vouchers: Voucher[] = providerTable.flatMap(
  ([category, region = '', tone, art = '', prices = '', english = '', arabic = '']) =>
    prices.split(' ').map((price) => ({
      requestId: recordId(`voucher ${english} ${price}`),
      name: both(`${english} ${price} JOD`, `${arabic} ${price} د.أ`),
      description: both(`Credit for ${english}`, `رصيد ${arabic}`),
      price,
      denominationId: `${english.toUpperCase().replace(/\W/g, '')}_${price}`,
      mainImage: scene('tile', tone as Tone, art),
      coverImage: scene('banner', tone as Tone, art),
      isAvailable: true,
      // Vouchers for apps have no region, although their provider has one.
      digitalVoucherRegions: category === 'APPS' ? undefined : regionOf(region),
      digitalVoucherProviderRQid: providerId(english),
    })),
)

const categories: Category[] = categoryTable.map(([code = '', english = '', arabic = '']) => {
  const own = providers.filter(({ categoryRQid }) => categoryRQid === categoryId(code))
  const digitalVouchers = vouchers.filter((voucher) =>
    own.some(({ requestId }) => requestId === voucher.digitalVoucherProviderRQid),
  )
  return {
    requestId: categoryId(code),
    code,
    name: both(english, arabic),
    ...(digitalVouchers.length && { digitalVouchers }),
  }
})

const bought = (days: number, index: number, gift: Partial<Purchase> = {}): Purchase => {
  const { name, price, requestId } = vouchers[index]!
  return {
    name,
    at: clockTime(days, '21:03'),
    price,
    isGift: false,
    receiver: '0790000001',
    email: 'leila@example.com',
    serial: requestId.slice(0, 9),
    code: `${requestId.slice(-4)}-${requestId.slice(2, 6)}-${requestId.slice(4, 8)}`,
    note: '',
    ...gift,
  }
}

/** Finds a voucher, and refuses the call if it is out of stock. */
function findVoucher({ digitalVouchers }: State, denomination: string) {
  const found = digitalVouchers.vouchers.find((row) => row.denominationId === denomination)
  return found?.isAvailable
    ? found
    : refuse(both('This voucher is out of stock.', 'هذه القسيمة غير متوفرة حالياً.'))
}

const digits = (length: number) => String(randomInt(10 ** (length - 1), 10 ** length))

function historyRow({ name, at, price, isGift, ...own }: Purchase) {
  const { day, month, year, hour, minute } = jordanTime(at)
  return {
    Vouher_Name: name,
    Vouher_Desc: new InBothLanguages(name),
    TS: `${day}/${month}/${year} ${hour}:${minute}`,
    Voucher_final_Price: price,
    Is_gift: isGift ? '1' : undefined,
    MSDIN: own.receiver,
    Email: own.email,
    Vouher_Serial: own.serial,
    Vouher_Code: own.code,
    Note: own.note || undefined,
  }
}

export default defineArea({
  seed: () => ({
    digitalVouchers: { regions, categories, providers, vouchers },
    wallets: {
      '0790000001': {
        vouchers: [
          bought(12, 1),
          bought(26, 9, {
            isGift: true,
            receiver: '0790000002',
            email: 'khaled@example.com',
            note: 'Happy birthday!',
          }),
          bought(42, 1),
          bought(72, 13),
        ],
      },
    },
  }),

  private: {
    VQ_MRCheckStockPOST: service(
      'TL',
      'DenominationID',
      ({ state, params }) => {
        findVoucher(state, params.DenominationID)
      },
      { success: 'one' },
    ),

    VQ_MRPurchaseWithPromo: service(
      'TL',
      'DenominationID Email Is_gift=0|1 Note Quantity=1 Rec_Email Rec_MSDIN Rec_Name Voucher_final_Price PromoCode MSGGUID {Password}',
      (call) => {
        const { state, wallet, params } = call
        const { name, price } = findVoucher(state, params.DenominationID)
        if (toFils(params.Voucher_final_Price) !== toFils(price))
          refuse(both('The price of this voucher has changed.', 'تغير سعر هذه القسيمة.'))
        const payment = { amount: toFils(price), place: name, promoCode: params.PromoCode }
        const sent = pay(call, { code: '208', ...payment })
        const isGift = params.Is_gift === '1'
        wallet.vouchers.unshift({
          name,
          at: sent.at,
          price,
          isGift,
          receiver: isGift ? params.Rec_MSDIN : wallet.number,
          email: isGift ? params.Rec_Email : params.Email,
          serial: digits(9),
          code: [digits(4), digits(4), digits(4)].join('-'),
          note: params.Note,
        })
        return { TransactionReference: sent.reference }
      },
    ),

    VQ_GetVoucherTypesTransHistory: service(
      'TL',
      'MSISDN',
      ({ wallet }) => {
        const rowsOf = (areGifts: boolean) => {
          const rows = wallet.vouchers.filter(({ isGift }) => isGift === areGifts).map(historyRow)
          return rows.length ? rows : undefined
        }
        return wallet.vouchers.length
          ? { PurchaseData: rowsOf(false), GiftData: rowsOf(true) }
          : null
      },
      { success: 'data' },
    ),
  },

  rest: {
    'GET DigitalVoucherCategories/Get': entityList((state) => state.digitalVouchers.categories),
    'GET DigitalVoucherRegions/Get': entityList((state) => state.digitalVouchers.regions),
    'GET DigitalVoucherProviders/Get': entityList(
      (state) => state.digitalVouchers.providers,
      (provider, category) => provider.categoryRQid === category,
    ),
    'GET DigitalVouchers/Get': entityList(
      (state) => state.digitalVouchers.vouchers,
      (voucher, provider) => voucher.digitalVoucherProviderRQid === provider,
    ),
  },
})
