import BanknoteArrowDown from 'lucide/dist/esm/icons/banknote-arrow-down.mjs'
import BanknoteArrowUp from 'lucide/dist/esm/icons/banknote-arrow-up.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { Navigation } from '../../../navigation/routes'
import { ink, layers, space } from '../../theme'
import { AppText } from '../content/AppText'
import { ListItem } from '../lists/ListItem'
import { ModalCard } from './ModalCard'
import { Panel } from '../content/Panel'

type Props = {
  isModalVisible?: boolean
  /** Hides the pop-up. */
  toggleModal: () => void
  headerTitle?: string
  description?: string
  navigation: Pick<Navigation, 'navigate'>
}

/** Asks which way the cash goes. */
export function CashInOutPopup({
  isModalVisible = false,
  toggleModal,
  headerTitle,
  description,
  navigation,
}: Props) {
  const open = (route: 'CashInStackScreen' | 'CashOutStackScreen') => () => {
    toggleModal()
    navigation.navigate(route)
  }
  return (
    <ModalCard
      visible={isModalVisible}
      onClose={toggleModal}
      hasCross
      label={headerTitle}
      layer={layers.sheet}
      style={styles.card}
    >
      {!!headerTitle && (
        <AppText size="heading" textAlign="center" role="heading" color={ink.strong}>
          {headerTitle}
        </AppText>
      )}
      {!!description && (
        <AppText textAlign="center" color={ink.soft}>
          {description}
        </AppText>
      )}
      <Panel style={styles.choice}>
        <ListItem
          icon={BanknoteArrowDown}
          title={t('CICO.CashIn')}
          onPress={open('CashInStackScreen')}
        />
      </Panel>
      <View style={styles.or}>
        <View style={styles.rule} />
        <AppText size="small" color={ink.soft}>
          {t('CICO.OR')}
        </AppText>
        <View style={styles.rule} />
      </View>
      <Panel style={styles.choice}>
        <ListItem
          icon={BanknoteArrowUp}
          title={t('CICO.CashOut')}
          onPress={open('CashOutStackScreen')}
        />
      </Panel>
    </ModalCard>
  )
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: space.xl },
  choice: { marginTop: space.xl, paddingVertical: space.xs },
  or: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginBottom: -space.xs,
    marginTop: space.l,
  },
  rule: { flex: 1, height: 1, backgroundColor: ink.hairline },
})
