import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import Link from 'lucide/dist/esm/icons/link.mjs'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { AppText } from '../../shared/components/content/AppText'
import { Heading } from '../../shared/components/content/Heading'
import { ListItem } from '../../shared/components/lists/ListItem'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { Sheet } from '../../shared/components/popups/Sheet'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink } from '../../shared/theme'
import type { CardStackRoutes } from './routes'

type Props = {
  isModalVisible?: boolean
  toggleModal: () => void
  navigation: Navigation<CardStackRoutes>
  headerTitle?: string
}

/** Asks whether a card is at hand already or is to be brought. */
export function AddCardPopup({
  isModalVisible = false,
  toggleModal,
  navigation,
  headerTitle = '',
  description = '',
}: Props & { description?: string }) {
  const open = (route: 'LinkCard' | 'RequestCard') => () => {
    toggleModal()
    navigation.navigate(route)
  }
  return (
    <ModalCard
      visible={isModalVisible}
      onClose={toggleModal}
      hasCross
      label={headerTitle || t('cards.AddCard')}
    >
      {!!headerTitle && <Heading>{headerTitle}</Heading>}
      {!!description && <AppText color={ink.soft}>{description}</AppText>}
      <ListItem icon={Link} title={t('cards.linkCard')} onPress={open('LinkCard')} />
      <AppText textAlign="center" color={ink.soft}>
        {t('profile.or')}
      </AppText>
      <ListItem icon={CreditCard} title={t('cards.RequestCard')} onPress={open('RequestCard')} />
    </ModalCard>
  )
}

/** Offers a new prepaid card. */
export const PrepaidCardPopup = ({
  isModalVisible = false,
  toggleModal,
  navigation,
  headerTitle,
}: Props) => (
  <Sheet
    visible={isModalVisible}
    onClose={toggleModal}
    title={headerTitle || t('cards.RequestNewCard')}
    footer={<VQButton type="solid" title={t('cards.Cancel')} onPress={toggleModal} />}
  >
    <VQButton
      type="outline"
      title={t('cards.RequestPrepaidCard')}
      onPress={() => {
        toggleModal()
        navigation.navigate('AddEditPrepaidCard')
      }}
    />
  </Sheet>
)
