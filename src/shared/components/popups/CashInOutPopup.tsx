import BanknoteArrowDown from 'lucide/dist/esm/icons/banknote-arrow-down.mjs'
import BanknoteArrowUp from 'lucide/dist/esm/icons/banknote-arrow-up.mjs'
import { t } from '../../../i18n'
import type { Navigation } from '../../../navigation/routes'
import { EitherPopup, type EitherPopupProps } from './EitherPopup'

type Props = EitherPopupProps & { navigation: Pick<Navigation, 'navigate'> }

/** Asks which way the cash goes. */
export const CashInOutPopup = ({ navigation, ...popup }: Props) => (
  <EitherPopup
    {...popup}
    or={t('CICO.OR')}
    ways={[
      {
        icon: BanknoteArrowDown,
        title: t('CICO.CashIn'),
        open: () => navigation.navigate('CashInStackScreen'),
      },
      {
        icon: BanknoteArrowUp,
        title: t('CICO.CashOut'),
        open: () => navigation.navigate('CashOutStackScreen'),
      },
    ]}
  />
)
