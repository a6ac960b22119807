import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import Link from 'lucide/dist/esm/icons/link.mjs'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { EitherPopup, type EitherPopupProps } from '../../shared/components/popups/EitherPopup'
import { Sheet } from '../../shared/components/popups/Sheet'
import type { CardStackRoutes } from './routes'

type Props = EitherPopupProps & { navigation: Navigation<CardStackRoutes> }

/** Offers to link a card that the holder has, or to have one delivered. */
export const AddCardPopup = ({ navigation, ...popup }: Props) => (
  <EitherPopup
    {...popup}
    label={t('cards.AddCard')}
    or={t('profile.or')}
    ways={[
      { icon: Link, title: t('cards.linkCard'), open: () => navigation.navigate('LinkCard') },
      {
        icon: CreditCard,
        title: t('cards.RequestCard'),
        open: () => navigation.navigate('RequestCard'),
      },
    ]}
  />
)

/** Offers a new prepaid card. */
export const PrepaidCardPopup = ({
  visible = false,
  onClose,
  navigation,
  headerTitle,
}: Omit<Props, 'description'>) => (
  <Sheet
    visible={visible}
    onClose={onClose}
    title={headerTitle || t('cards.RequestNewCard')}
    footer={<VQButton type="solid" title={t('cards.Cancel')} onPress={onClose} />}
  >
    <VQButton
      type="outline"
      title={t('cards.RequestPrepaidCard')}
      onPress={() => {
        onClose()
        navigation.navigate('AddEditPrepaidCard')
      }}
    />
  </Sheet>
)
