import { both, type Both } from './texts'

/** The category of a transaction in the holder's overview of income and spending. */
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

const kind = (category: Category, arabicName: string, english: string, arabic: string) => ({
  category,
  arabicName,
  title: both(english, arabic),
})

/** The kinds of transactions by their English name in the history, with the titles of their notifications. */
export const kinds = {
  Salaries: kind('cashIn', 'رواتب', 'Your salary has arrived', 'وصل راتبك'),
  'Money Transfer': kind('transfer', 'تحويل أموال', 'Money transfer', 'حوالة مالية'),
  'Transfer to IBAN': kind('transfer', 'تحويل إلى IBAN', 'Transfer to a bank', 'حوالة إلى بنك'),
  'eFAWATERcom Payment': kind('bills', 'دفع عبر إي فواتيركم', 'Bill paid', 'تم دفع فاتورة'),
  Bills: kind('bills', 'فواتير', 'Bill paid', 'تم دفع فاتورة'),
  'Card Payment (Local)': kind('cards', 'دفع بالبطاقة (محلي)', 'Card payment', 'دفع بالبطاقة'),
  'Card Payment (INT)': kind(
    'cards',
    'دفع بالبطاقة (دولي)',
    'Card payment abroad',
    'دفع بالبطاقة في الخارج',
  ),
  'Credit Card Payment': kind(
    'cards',
    'دفع البطاقة الائتمانية',
    'Credit card repaid',
    'تم سداد البطاقة الائتمانية',
  ),
  Cards: kind('cards', 'بطاقات', 'Card fee', 'رسوم بطاقة'),
  'QR Payment': kind('other', 'دفع عبر رمز QR', 'QR payment', 'دفع برمز QR'),
  'Corporate Payment': kind('other', 'دفع للشركات', 'Payment to a merchant', 'دفع لتاجر'),
  'Mobile Recharge': kind('recharge', 'شحن خط', 'Line topped up', 'تم شحن الخط'),
  'Digital Voucher': kind(
    'voucher',
    'قسيمة إلكترونية',
    'E-voucher bought',
    'تم شراء قسيمة إلكترونية',
  ),
  Donation: kind('donation', 'تبرع', 'Thank you for your donation', 'شكراً لتبرعك'),
  'ATM Withdrawal (Local)': kind('cashOut', 'سحب من صراف آلي', 'Cash withdrawal', 'سحب نقدي'),
  'Cash In': kind('cashIn', 'إيداع نقدي', 'Cash in', 'إيداع نقدي'),
  'Cash Out': kind('cashOut', 'سحب نقدي', 'Cash out', 'سحب نقدي'),
  'International Remittances': kind('abroad', 'حوالات دولية', 'Money sent abroad', 'حوالة دولية'),
  Refund: kind('refund', 'استرجاع', 'Money returned', 'تم استرجاع مبلغ'),
} satisfies Record<string, { category: Category; arabicName: string; title: Both }>

export type Kind = keyof typeof kinds
