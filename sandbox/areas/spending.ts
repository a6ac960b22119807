import { defineArea, reply, service, type Call } from '../define'
import { kinds, type Category } from '../kinds'
import { dinars } from '../money'
import { findWallet, moved, type State, type Transaction } from '../state'
import { both, type Both } from '../texts'
import { dayFirstTime, inJordan } from '../times'
import { isReturnable } from './returns'

const categories: Record<Category, { id: string; name: Both }> = {
  bills: { id: '1', name: both('Bills', 'الفواتير') },
  cards: { id: '2', name: both('Cards', 'البطاقات') },
  cashIn: { id: '3', name: both('Cash In', 'الإيداع النقدي') },
  cashOut: { id: '4', name: both('Cash Out', 'السحب النقدي') },
  donation: { id: '5', name: both('Donation', 'التبرعات') },
  voucher: { id: '6', name: both('E-vouchers', 'القسائم الإلكترونية') },
  recharge: { id: '7', name: both('Mobile Recharge', 'شحن الخطوط') },
  refund: { id: '8', name: both('Refund', 'المبالغ المسترجعة') },
  transfer: { id: '9', name: both('Transfers', 'الحوالات') },
  abroad: { id: '10', name: both('Western Union', 'ويسترن يونيون') },
  other: { id: '11', name: both('Others', 'أخرى') },
}

/** The groups of merchants for card payments, "1" to "13". */
const merchantGroups = [
  both('Agricultural Services', 'الخدمات الزراعية'),
  both('Contracted Services', 'خدمات المقاولات'),
  both('Airlines', 'شركات الطيران'),
  both('Car Rental', 'تأجير السيارات'),
  both('Lodging', 'الفنادق'),
  both('Transportation Services', 'خدمات النقل'),
  both('Utility Services', 'خدمات المرافق'),
  both('Retail Outlet Services', 'متاجر التجزئة'),
  both('Clothing Stores', 'متاجر الملابس'),
  both('Miscellaneous Stores', 'متاجر متنوعة'),
  both('Business Services', 'خدمات الأعمال'),
  both('Professional Services and Membership Organizations', 'الخدمات المهنية والجمعيات'),
  both('Government Services', 'الخدمات الحكومية'),
]

const months = [
  both('Jan', 'كانون الثاني'),
  both('Feb', 'شباط'),
  both('Mar', 'آذار'),
  both('Apr', 'نيسان'),
  both('May', 'أيار'),
  both('Jun', 'حزيران'),
  both('Jul', 'تموز'),
  both('Aug', 'آب'),
  both('Sep', 'أيلول'),
  both('Oct', 'تشرين الأول'),
  both('Nov', 'تشرين الثاني'),
  both('Dec', 'كانون الأول'),
]

type Period = {
  /** The start of the period that contains the given day. */
  from(year: number, month: number, day: number, weekday: number): number
  /** Labels of the chart's sections. `partOf` gives the section that a time belongs to. */
  parts(month: number): (string | Both)[]
  partOf(at: Date, month: number): number
}

/** The periods by code: today, this week, this month, the last three months. */
const periods: Record<'1' | '2' | '3' | '4', Period> = {
  1: {
    from: (year, month, day) => Date.UTC(year, month, day),
    parts: () => ['00-4', '4-8', '8-12', '12-16', '16-20', '20-00'],
    partOf: (at) => Math.floor(at.getUTCHours() / 4),
  },
  2: {
    from: (year, month, day, weekday) => Date.UTC(year, month, day - weekday),
    parts: () => ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'],
    partOf: (at) => at.getUTCDay(),
  },
  3: {
    from: (year, month) => Date.UTC(year, month, 1),
    parts: () => ['Week 1', 'Week 2', 'Week 3', 'Week 4'],
    partOf: (at) => Math.min(3, Math.floor((at.getUTCDate() - 1) / 7)),
  },
  // Newest month first.
  4: {
    from: (year, month) => Date.UTC(year, month - 2, 1),
    parts: (month) => [0, 1, 2].map((ago) => months[(month - ago + 12) % 12]!),
    partOf: (at, month) => (month - at.getUTCMonth() + 12) % 12,
  },
}

type Asked = { TransactionDate: keyof typeof periods; TransactionType?: '1' | '2' }

/** The holder's transactions in a period: all, only incoming ones, or only outgoing ones. */
function rowsOf({ wallet, params }: Call<Asked>) {
  const today = inJordan(Date.now())
  const from = periods[params.TransactionDate].from(
    today.getUTCFullYear(),
    today.getUTCMonth(),
    today.getUTCDate(),
    today.getUTCDay(),
  )
  return wallet.transactions.filter((row) => {
    const isIn = moved(row) > 0
    if (params.TransactionType && isIn !== (params.TransactionType === '2')) return false
    return inJordan(row.at).getTime() >= from
  })
}

const sum = (rows: Transaction[]) => rows.reduce((total, row) => total + Math.abs(moved(row)), 0)

function detailOf(state: State, row: Transaction) {
  const { reference, at, kind, category, party, place } = row
  return {
    ID: reference,
    // The client has the icon for bank transfers under this name.
    IconName: kind === 'Transfer to IBAN' ? 'QELOP2P_BANK' : kind,
    SubCategory: both(kind, kinds[kind].arabicName),
    CreationDate: dayFirstTime(at),
    Amount: dinars(Math.abs(moved(row))),
    TransactionType: moved(row) > 0 ? 'Credit' : 'Debit',
    CategoryId: categories[category].id,
    BParty: party || place,
    BalanceAfter: dinars(row.balanceAfter),
    IsReversed: row.isReturned ? both('Yes', 'نعم') : both('No', 'لا'),
    MerchantName: (party && place) || undefined,
    ReturnFlag: isReturnable(state, row) ? '1' : undefined,
    REFERENCE: reference,
    SENDERINFO: findWallet(state, party)?.fullName ?? party,
  }
}

/** The reports of this area have `IsSuccess` instead of `Response`. It is false when there is nothing to report. */
const report = (rows: Transaction[], Data: object) =>
  rows.length
    ? reply({ Response: undefined, IsSuccess: true, Data })
    : reply({ Response: undefined, IsSuccess: false, Msg: null })

function reportOf({ state, params }: Call<Asked>, rows: Transaction[]) {
  const { parts, partOf } = periods[params.TransactionDate]
  const month = inJordan(Date.now()).getUTCMonth()
  const sideOf = (isIn: boolean) => {
    const own = rows.filter((row) => moved(row) > 0 === isIn)
    return {
      TotalAmount: sum(own) / 1000,
      TransactionDetails: own.map((row) => detailOf(state, row)),
      Categories: [...new Set(own.map(({ category }) => category))].map((category) => ({
        // Some categories come without their name.
        Key: category === 'recharge' ? undefined : categories[category].name,
        Value: categories[category].id,
      })),
      MetaData: parts(month).map((Key, part) => ({
        Key,
        Value: sum(own.filter(({ at }) => partOf(inJordan(at), month) === part)) / 1000 || null,
      })),
    }
  }
  return report(rows, { TotalAmount: sum(rows) / 1000, Credit: sideOf(true), Debit: sideOf(false) })
}

/** The percentages of the amounts, with one decimal, rounded so that they add up to 100. */
function sharesOf(sums: number[]) {
  const total = sums.reduce((all, one) => all + one, 0)
  const exact = sums.map((one) => (total ? (one * 1000) / total : 0))
  const shares = exact.map(Math.floor)
  const rest = total ? 1000 - shares.reduce((all, one) => all + one, 0) : 0
  const byFraction = exact
    .map((share, index) => ({ index, fraction: share % 1 }))
    .sort((one, other) => other.fraction - one.fraction)
  for (const { index } of byFraction.slice(0, rest)) shares[index]!++
  return shares.map((share) => share / 10)
}

/** Sums up transactions by group, largest first. */
function summaryOf(rows: Transaction[], groupOf: (row: Transaction) => string) {
  const groups = Object.entries(Object.groupBy(rows, groupOf))
    .map(([id, own = []]) => ({ id, count: own.length, sum: sum(own) }))
    .sort((one, other) => other.sum - one.sum)
  const shares = sharesOf(groups.map((group) => group.sum))
  return {
    total: { CategoryTotalAmount: dinars(sum(rows)), CategoryTotalPercentage: rows.length && 100 },
    groups: groups.map(({ id, ...group }, index) => ({
      id,
      figures: {
        TransactionCount: group.count,
        TotalAmount: dinars(group.sum),
        TotalPercentageValue: shares[index],
      },
    })),
  }
}

/** Fees for a card have no merchant group. They count as services. */
const groupOf = ({ merchantGroup }: Transaction) => merchantGroup || '11'
const categoryOf = ({ category }: Transaction) => categories[category].id
const period = 'TransactionDate=1|2|3|4'
const side = `${period} TransactionType=1|2`

/** The holder's overview of income and spending. */
export default defineArea({
  private: {
    VQ_GetTransactionByID: service('TLP', `${period} ID FromDate= ToDate=`, (call) =>
      rowsOf(call)
        .map((row) => detailOf(call.state, row))
        .find(({ ID }) => ID === call.params.ID),
    ),
    VQ_GetTransactionHistoryByTransactionType: service(
      'TLP',
      `${period} TransactionType=1|2 FromDate= ToDate=`,
      (call) => reportOf(call, rowsOf(call)),
    ),
    VQ_GetTransactionHistoryV2: service('TP', `${period} FromDate= ToDate= LanguageID`, (call) =>
      reportOf(call, rowsOf(call)),
    ),

    VQ_GetTransactionHistoryByCategoryV2: service(
      'TP',
      `${side} CategoryId FromDate= ToDate= LanguageID`,
      (call) =>
        reportOf(
          call,
          rowsOf(call).filter((row) => categoryOf(row) === call.params.CategoryId),
        ),
    ),

    VQ_GetTransactionHistoryBySubCategory: service(
      'TLP',
      `${side} MccSubCategoryId FromDate= ToDate=`,
      (call) =>
        reportOf(
          call,
          rowsOf(call).filter((row) => groupOf(row) === call.params.MccSubCategoryId),
        ),
    ),

    VQ_GetCategoriesByType: service('TP', `${side} FromDate= ToDate= LanguageID`, (call) => {
      const own = rowsOf(call)
      const { total, groups } = summaryOf(own, categoryOf)
      const names = Object.fromEntries(Object.values(categories).map(({ id, name }) => [id, name]))
      return report(own, {
        ...total,
        Categories: groups.map(({ id, figures }) => ({
          CategoryID: id,
          CategoryName: names[id],
          ...figures,
        })),
      })
    }),

    VQ_GetSubCategoriesByCategoryCards: service(
      'TLP',
      `${side} CategoryId FromDate= ToDate=`,
      (call) => {
        const own = rowsOf(call).filter((row) => categoryOf(row) === call.params.CategoryId)
        const { total, groups } = summaryOf(own, groupOf)
        return report(own, {
          ...total,
          SubCategories: groups.map(({ id, figures }) => ({
            MccSubCategoryId: id,
            MccCat: merchantGroups[Number(id) - 1],
            ...figures,
          })),
        })
      },
    ),
  },
})
