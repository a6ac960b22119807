import CirclePlus from 'lucide/dist/esm/icons/circle-plus.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { useContext, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { AppColors } from '../../shared/colors'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { SearchBox } from '../../shared/components/fields/SearchBox'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { Spinner } from '../../shared/components/motion/Spinner'
import { Footer } from '../../shared/components/pages/Footer'
import { reasonOf } from '../../shared/messages'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { fetchAllFavorite } from '../../store/paymentSlices'
import { money } from '../../utils/amounts'
import { contains } from '../../utils/search'
import { SavedBill, type SavedBillProps } from './SavedBill'
import { billKey } from './savedBills'
import { Mark } from './Mark'
import type { BillStackRoutes } from './routes'
import { useAddBill } from './useAddBill'
import { isLost, useDue, useDues } from './useDues'
import { useSavedBill } from './useSavedBill'
import { useResetAddBill } from './useResetAddBill'

/** The saved bills: pay one or several, rename or remove them. */
export function Favorite({ navigation }: ScreenProps<'Favorite', BillStackRoutes>) {
  const { inquire } = useSavedBill(navigation)
  const { say } = useContext(MessageContext)
  const add = useAddBill(navigation)
  useResetAddBill(navigation)

  const favourites = useAnswer(fetchAllFavorite)
  const bills = useMemo(
    () => favourites.data?.filter(({ favType }) => favType === '2'),
    [favourites.data],
  )
  const dues = useDues()
  const reload = async () => {
    dues.reload()
    await favourites.reload()
  }
  const [search, setSearch] = useState('')
  const [mode, setMode] = useState<'open' | 'select' | 'edit'>('open')
  const [marked, setMarked] = useState<string[]>([])

  const rows = useMemo(
    () => (bills ?? []).filter(({ billName }) => !search || contains([billName], search)),
    [bills, search],
  )

  const press = (bill: FavoriteRecord) => {
    const key = billKey(bill)
    if (mode === 'edit') navigation.navigate('EditFavorites', { item: bill })
    else if (mode === 'open') void inquire(bill)
    else setMarked(marked.includes(key) ? marked.filter((one) => one !== key) : [...marked, key])
  }
  const payMarked = () => {
    const selectedData = rows.filter((bill) => marked.includes(billKey(bill)))
    if (selectedData.length) navigation.navigate('PayAllFavorite', { selectedData })
    else say({ icon: 'error', title: t('Bills.SelectBills'), text: t('Bills.SelectBills') })
  }

  return (
    <View style={styles.page}>
      <TobNavBar
        title={t('Bills.BillsPayment')}
        icon={mode === 'open' && <Icon of={CirclePlus} size={22} color={AppColors.outlineBlue} />}
        iconLabel={t('Bills.addFav')}
        onRightPress={() => add()}
      />
      <SearchBox
        value={search}
        onChange={(text) => {
          setSearch(text)
          setMarked([])
        }}
        style={styles.search}
      />
      {rows.length > 0 && (
        <View style={styles.actions}>
          {mode === 'open' ? (
            <>
              <TextLink onPress={() => setMode('select')}>{t('Bills.SelectToPay')}</TextLink>
              <TextLink onPress={() => setMode('edit')}>{t('Bills.EditBills')}</TextLink>
            </>
          ) : (
            <>
              <View />
              <TextLink onPress={() => setMode('open')}>{t('TransferMoney.Cancel')}</TextLink>
            </>
          )}
        </View>
      )}
      <AnswerList
        answer={{
          ...favourites,
          trouble: favourites.trouble ?? dues.trouble,
          data: bills && rows,
          reload,
        }}
        search={search}
        onSight={dues.loadVisible}
        keyOf={({ requestId }, index) => requestId || String(index)}
        renderRow={(bill) => {
          const isMarked = marked.includes(billKey(bill))
          const row = {
            bill,
            onPress: () => press(bill),
            ...(mode === 'select' && {
              role: 'checkbox' as const,
              'aria-checked': isMarked,
              mark: <Mark of={isMarked ? 'marked' : 'unmarked'} />,
            }),
          }
          return mode === 'edit' ? <SavedBill {...row} /> : <DueBill {...row} dues={dues} />
        }}
        empty={{
          icon: ReceiptText,
          title: t('Bills.NoBillsFound'),
          action: <VQButton type="outline" title={t('Bills.addFav')} onPress={() => add()} />,
        }}
      />
      {mode === 'select' && rows.length > 0 && (
        <Footer>
          <VQButton type="solid" title={t('Bills.Inquiry')} onPress={payMarked} />
        </Footer>
      )}
    </View>
  )
}

type DueBillProps = SavedBillProps & { dues: ReturnType<typeof useDues> }

function DueBill({ dues, ...row }: DueBillProps) {
  const due = useDue(dues, row.bill)
  // The list tells of lost amounts once, above the rows.
  if (due === 'none' || isLost(due)) return <SavedBill {...row} />
  if (!due) return <SavedBill {...row} right={<Spinner color={AppColors.lightGray} />} />
  if (due.outcome !== 'done') return <SavedBill {...row} notice={{ text: reasonOf(due) }} />
  const amount = (
    <AppText bold size="label" color={ink.strong}>
      {money(due.data)}
    </AppText>
  )
  return <SavedBill {...row} right={amount} />
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  search: { marginHorizontal: space.xl, marginTop: space.l, marginBottom: space.s },
  actions: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: space.xl,
    paddingVertical: space.s,
  },
})
