import FileText from 'lucide/dist/esm/icons/file-text.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { ListItem } from '../../shared/components/lists/ListItem'
import { Panel } from '../../shared/components/content/Panel'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'

/** The menu of the classic history: the list of transactions, or a statement. */
export const TransactionHistory = ({ navigation }: ScreenProps<'TransactionHistory'>) => (
  <BaseScreen>
    <TobNavBar title={t('TransactionHistory.title')} />
    <View style={styles.menu}>
      <Panel style={styles.choice}>
        <ListItem
          icon={ReceiptText}
          title={t('TransactionHistory.allTransaction')}
          onPress={() => navigation.navigate('TransactionHistoryScreen')}
        />
      </Panel>
      <Panel style={styles.choice}>
        <ListItem
          icon={FileText}
          title={t('TransactionHistory.requestStatement')}
          onPress={() => navigation.navigate('RequestStatement')}
        />
      </Panel>
    </View>
  </BaseScreen>
)

const styles = StyleSheet.create({
  menu: { gap: space.m, padding: space.xl },
  choice: { paddingVertical: space.xs },
})
