import ArrowLeftRight from 'lucide/dist/esm/icons/arrow-left-right.mjs'
import Banknote from 'lucide/dist/esm/icons/banknote.mjs'
import Building from 'lucide/dist/esm/icons/building.mjs'
import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import FileText from 'lucide/dist/esm/icons/file-text.mjs'
import Globe from 'lucide/dist/esm/icons/globe.mjs'
import HandHeart from 'lucide/dist/esm/icons/hand-heart.mjs'
import Landmark from 'lucide/dist/esm/icons/landmark.mjs'
import QrCode from 'lucide/dist/esm/icons/qr-code.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import Send from 'lucide/dist/esm/icons/send.mjs'
import Shapes from 'lucide/dist/esm/icons/shapes.mjs'
import Smartphone from 'lucide/dist/esm/icons/smartphone.mjs'
import Store from 'lucide/dist/esm/icons/store.mjs'
import Ticket from 'lucide/dist/esm/icons/ticket.mjs'
import Undo2 from 'lucide/dist/esm/icons/undo-2.mjs'
import type { Drawing } from './components/content/Icon'

const names: [Drawing, ...string[]][] = [
  [Globe, 'International Remittances', 'International Remittances Refund'],
  [Landmark, 'QELOP2P_BANK'],
  [ArrowLeftRight, 'Money Transfer', 'Transfer'],
  [Building, 'Corporate Payment'],
  [ReceiptText, 'eFAWATERcom Payment', 'Refund eFAWATERcom payment', 'Evoucher'],
  [Banknote, 'Cash In', 'ATM Withdrawal (Local)', 'Cash Out', 'Agent Cash Out', 'Agent Cash IN'],
  [Banknote, 'ATM Fee Reversal', 'Salaries', 'Rudaza', 'Voza Agent Allowance', 'Inward Credit'],
  [Store, 'Merchant Credit', 'Refund merchant payment', 'ACTBILL', 'ACTNEW', 'RuzOvEriv'],
  [QrCode, 'QR Payment'],
  [CreditCard, 'Credit Card Payment', 'Card Payment (INT)', 'Card Payment (Local)', 'Card Refund'],
  [CreditCard, 'Credit Card Refund', 'Cards', 'Credit card'],
  [Ticket, 'Digital Voucher'],
  [Shapes, 'Others'],
  [HandHeart, 'Donation'],
  [FileText, 'Bills'],
  [Smartphone, 'Mobile Recharge'],
  [Send, 'Western Union'],
  [Undo2, 'Refund'],
]

/** The picture of a kind of transaction, by the server's exact word for it. */
export const TransactionIconMap = new Map(
  names.flatMap(([drawing, ...kinds]) => kinds.map((kind) => [kind, drawing] as const)),
)
