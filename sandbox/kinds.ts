import { both, type Both } from './texts'

/** Where a movement counts in the holder's overview of what came and went. */
export type Category =
  | 'bills'
  | 'cards'
  | 'cashIn'
  | 'cashOut'
  | 'donation'
  | 'voucher'
  | 'recharge'
  | 'refund'
  | 'transfer'
  | 'abroad'
  | 'other'

const kind = (category: Category, english: string, arabic: string) => ({
  category,
  title: both(english, arabic),
})

/** The kinds of movements by the words that the history has for them, and what the holder hears. */
export const kinds = {
  Salaries: kind('cashIn', 'Your salary has arrived', 'وصل راتبك'),
  'Money Transfer': kind('transfer', 'Money transfer', 'حوالة مالية'),
  'Transfer to IBAN': kind('transfer', 'Transfer to a bank', 'حوالة إلى بنك'),
  'eFAWATERcom Payment': kind('bills', 'Bill paid', 'تم دفع فاتورة'),
  Bills: kind('bills', 'Bill paid', 'تم دفع فاتورة'),
  'Card Payment (Local)': kind('cards', 'Card payment', 'دفع بالبطاقة'),
  'Card Payment (INT)': kind('cards', 'Card payment abroad', 'دفع بالبطاقة في الخارج'),
  'Credit Card Payment': kind('cards', 'Credit card repaid', 'تم سداد البطاقة الائتمانية'),
  Cards: kind('cards', 'Card fee', 'رسوم بطاقة'),
  'QR Payment': kind('other', 'QR payment', 'دفع برمز QR'),
  'Corporate Payment': kind('other', 'Payment to a merchant', 'دفع لتاجر'),
  'Mobile Recharge': kind('recharge', 'Line topped up', 'تم شحن الخط'),
  'Digital Voucher': kind('voucher', 'E-voucher bought', 'تم شراء قسيمة إلكترونية'),
  Donation: kind('donation', 'Thank you for your donation', 'شكراً لتبرعك'),
  'ATM Withdrawal (Local)': kind('cashOut', 'Cash withdrawal', 'سحب نقدي'),
  'Cash In': kind('cashIn', 'Cash in', 'إيداع نقدي'),
  'Cash Out': kind('cashOut', 'Cash out', 'سحب نقدي'),
  'International Remittances': kind('abroad', 'Money sent abroad', 'حوالة دولية'),
  Refund: kind('refund', 'Money returned', 'تم استرجاع مبلغ'),
} satisfies Record<string, { category: Category; title: Both }>

export type Kind = keyof typeof kinds
