import LinkIcon from 'lucide/dist/esm/icons/link.mjs'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { ListItem } from '../../shared/components/lists/ListItem'
import { RowEnd } from '../../shared/components/lists/RowEnd'
import { SearchedList } from '../../shared/components/lists/SearchedList'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { fetchRuzOvErivHistory } from '../../store/paymentSlices'
import { money, toFils } from '../../utils/amounts'
import { linkStatus } from './linkStatus'
import type { PayMeStackRoutes } from './routes'

/** The payment links that the holder has created. */
export function RuzOvErivHistory({
  navigation,
}: ScreenProps<'RuzOvErivHistory', PayMeStackRoutes>) {
  const answer = useAnswer(fetchRuzOvErivHistory)
  return (
    <BaseScreen>
      <TobNavBar title={t('RuzOvEriv.ScreenTitle')} />
      <SearchedList
        answer={answer}
        isRefusalEmpty
        textsOf={({ ReceiverNumber }) => [ReceiverNumber]}
        keyOf={({ Code_ref }, index) => `${Code_ref} ${index}`}
        rowHeight={64}
        empty={{ icon: LinkIcon, title: t('RuzOvEriv.NoRuzOvEriv') }}
        renderRow={(item) => (
          <ListItem
            title={`${t('RuzOvEriv.Receiver')}: ${item.ReceiverNumber || '—'}`}
            description={item.ENTRY_DATE}
            right={
              <RowEnd value={money(toFils(item.Amount || '0'))} text={linkStatus(item.Status)} />
            }
            onPress={() => navigation.navigate('RuzOvErivDetails', { item: { item } })}
            style={styles.row}
          />
        )}
      />
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  row: { marginHorizontal: space.xl },
})
