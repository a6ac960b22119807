import FileText from 'lucide/dist/esm/icons/file-text.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { CardRecord } from '../../services/cards'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FilterButtons } from '../../shared/components/choices/FilterButtons'
import { Icon } from '../../shared/components/content/Icon'
import { AppColors } from '../../shared/colors'
import { space } from '../../shared/theme'
import { cardId } from '../../store/cardId'
import { CreditCards } from './CreditCards'
import { ManageCreditCard } from './ManageCreditCard'
import type { CardStackRoutes } from './routes'

export type CreditTab = 'overview' | 'manage'

type Props = {
  card: CardRecord
  navigation: Navigation<CardStackRoutes>
  /** State of the open tab. The parent keeps it when another card is selected. */
  tab: [CreditTab, (tab: CreditTab) => void]
}

/** Tabs with a credit card's details. Give it the card's id as `key`, so that no state is reused. */
export function CreditCardDetails({ card, navigation, tab: [tab, setTab] }: Props) {
  const params = { kind: 'CreditCard', id: cardId(card) } as const
  const entry = (
    title: string,
    icon: typeof FileText,
    route: 'CreditCardHistory' | 'CreditCardsSOA',
  ) => (
    <View style={styles.entry}>
      <VQButton
        type="outline"
        width="100%"
        title={title}
        icon={<Icon of={icon} size={18} color={AppColors.outlineBlue} />}
        // Keeps the Arabic titles on one line on small phones.
        titleStyle={{ fontSize: 14 }}
        onPress={() => navigation.navigate(route, params)}
      />
    </View>
  )
  return (
    <View style={styles.details}>
      <FilterButtons
        buttons={[
          { id: 'overview', text: t('CreditCards.Overview') },
          { id: 'manage', text: t('CreditCards.ManageCard') },
        ]}
        picked={tab}
        onPick={setTab}
      />
      <View style={styles.entries}>
        {entry(t('cards.historyButton'), ReceiptText, 'CreditCardHistory')}
        {entry(t('CreditCards.SOA'), FileText, 'CreditCardsSOA')}
      </View>
      <View style={styles.content}>
        {tab === 'overview' ? (
          <CreditCards selectedCard={card} navigation={navigation} />
        ) : (
          <ManageCreditCard card={card} navigation={navigation} />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  details: { gap: space.m },
  entries: { flexDirection: 'row', gap: space.m, paddingHorizontal: space.xl },
  entry: { flex: 1 },
  content: { paddingHorizontal: space.xl, gap: space.m },
})
