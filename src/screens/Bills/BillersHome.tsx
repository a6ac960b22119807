import CircleX from 'lucide/dist/esm/icons/circle-x.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { loadBillers } from '../../shared/billers'
import { AppColors } from '../../shared/colors'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { ListItem } from '../../shared/components/lists/ListItem'
import { PressAbleSearchField } from '../../shared/components/fields/PressAbleSearchField'
import { Sheet } from '../../shared/components/popups/Sheet'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { Footer } from '../../shared/components/pages/Footer'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { fetchAllFavorite } from '../../store/paymentSlices'
import { useAppDispatch } from '../../store/store'
import { SavedBill } from './SavedBill'
import type { BillStackRoutes } from './routes'
import { useAddBill } from './useAddBill'
import { useSavedBill } from './useSavedBill'
import { useResetAddBill } from './useResetAddBill'

/** The saved bills, and buttons to pay other ones. */
export function BillersHome({ navigation }: ScreenProps<'BillersHome', BillStackRoutes>) {
  const dispatch = useAppDispatch()
  useEffect(() => void loadBillers(dispatch), [dispatch])
  const add = useAddBill(navigation)
  useResetAddBill(navigation)
  const { inquire, remove } = useSavedBill(navigation)
  const favourites = useAnswer(fetchAllFavorite)
  const [chosen, setChosen] = useState<FavoriteRecord>()
  const close = (act?: (bill: FavoriteRecord) => void) => {
    setChosen(undefined)
    if (chosen) act?.(chosen)
  }

  return (
    <View style={styles.page}>
      <TobNavBar title={t('Bills.BillsPayment')} />
      <PressAbleSearchField
        onPress={() => navigation.navigate('BillersSearch')}
        style={styles.search}
      />
      <AnswerList
        answer={{
          ...favourites,
          data: favourites.data?.filter(({ favType }) => favType === '2'),
        }}
        keyOf={({ requestId }, index) => requestId || String(index)}
        renderRow={(bill) => <SavedBill bill={bill} onPress={() => setChosen(bill)} />}
        empty={{
          icon: ReceiptText,
          title: t('Bills.NoBillFound'),
          text: t('Bills.NoBillFoundReason'),
        }}
      />
      <Footer>
        <VQButton
          type="solid"
          title={t('Bills.PayBills')}
          onPress={() => navigation.navigate('BillersCategories')}
        />
        <VQButton
          type="outline"
          title={t('Bills.MostFrequent')}
          onPress={() => add('BillersSearch')}
        />
      </Footer>
      <Sheet
        visible={!!chosen}
        onClose={() => close()}
        title={chosen?.billName || chosen?.billerName}
      >
        <ListItem
          icon={ReceiptText}
          title={t('Bills.InquireAboutBill')}
          onPress={() => close((bill) => void inquire(bill))}
        />
        <ListItem
          icon={CircleX}
          title={t('Bills.RemoveFromList')}
          onPress={() => close((bill) => void remove(bill))}
        />
      </Sheet>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  search: { marginHorizontal: space.xl, marginBottom: space.m },
})
