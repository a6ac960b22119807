import { t } from '../../../i18n'
import type { Navigation } from '../../../navigation/routes'
import { cashIcons } from '../../cashIcons'
import { EitherPopup, type EitherPopupProps } from './EitherPopup'

type Props = EitherPopupProps & { navigation: Pick<Navigation, 'navigate'> }

/** Asks which way the cash goes. */
export const CashInOutPopup = ({ navigation, ...popup }: Props) => (
  <EitherPopup
    {...popup}
    or={t('CICO.OR')}
    ways={[
      {
        icon: cashIcons.in,
        title: t('CICO.CashIn'),
        open: () => navigation.navigate('CashInStackScreen'),
      },
      {
        icon: cashIcons.out,
        title: t('CICO.CashOut'),
        open: () => navigation.navigate('CashOutStackScreen'),
      },
    ]}
  />
)
