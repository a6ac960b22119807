import BanknoteArrowDown from 'lucide/dist/esm/icons/banknote-arrow-down.mjs'
import BanknoteArrowUp from 'lucide/dist/esm/icons/banknote-arrow-up.mjs'

/** Cash that comes into the wallet, and cash that leaves it. */
export const cashIcons = { in: BanknoteArrowDown, out: BanknoteArrowUp }
