import { useContext, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { Answer } from '../../services/core/answer'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { authTypes, AuthPopup, type PayNow } from '../../shared/components/popups/AuthPopup'
import { BalanceLine } from '../../shared/components/content/BalanceLine'
import { GeneralConfirmPopUp } from '../../shared/components/popups/GeneralConfirmPopUp'
import { LoadingContext } from '../../shared/components/motion/LoadingProvider'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { Spinner } from '../../shared/components/motion/Spinner'
import { ink, space } from '../../shared/theme'
import { fetchUserBalance } from '../../store/cardSlices'
import { useAppDispatch } from '../../store/store'
import { money } from '../../utils/amounts'
import { KeptBill } from './KeptBill'
import { billKey } from './keptBills'
import { Mark } from './Mark'
import { payBills } from './payBills'
import type { BillStackRoutes } from './routes'
import { useDues } from './useDues'

function noticeOf(answer: Answer) {
  if (answer.outcome === 'done') return { text: t('PaymentFlow.WasPaid'), isGood: true }
  if (answer.outcome === 'unknown') return { text: t('PaymentFlow.Unknown') }
  return { text: answer.message || t('PaymentFlow.WasNotPaid') }
}

/** Pays kept bills together, with one PIN, and says of each what became of it. */
export function PayAllFavorite({
  navigation,
  route,
}: ScreenProps<'PayAllFavorite', BillStackRoutes>) {
  const { selectedData } = route.params
  const dispatch = useAppDispatch()
  const { startWaiting } = useContext(LoadingContext)
  const { data, isLoading } = useDues(selectedData, { withPrePaid: true })
  // A bill that may have been paid already is paid only when the holder marks it.
  const [turned, setTurned] = useState<string[]>([])
  const [asking, setAsking] = useState<'sure' | 'pin'>()
  const [outcomes, setOutcomes] = useState<Map<string, Answer>>()

  const isInDoubt = (key: string) => !!data?.inDoubt.includes(key)
  const isMarked = (key: string) => isInDoubt(key) === turned.includes(key)
  const turn = (key: string) =>
    setTurned(turned.includes(key) ? turned.filter((one) => one !== key) : [...turned, key])

  const answered = [...(outcomes?.keys() ?? [])].flatMap((key) =>
    selectedData.filter((bill) => billKey(bill) === key),
  )
  const rows = answered.length ? answered : selectedData

  const payNow: PayNow = async (kind, value) => {
    if (!value || !data) throw new Error('Nobody has authorised this')
    const pin = kind === authTypes.pinCode ? (value as string) : ''
    const marked = selectedData.filter((bill) => isMarked(billKey(bill)))
    // No way out of this wait: it would lead back to a page that offers to pay them again.
    const stopWaiting = startWaiting()
    void payBills(marked, data.dues, pin)
      .then(setOutcomes)
      .finally(() => {
        stopWaiting()
        void dispatch(fetchUserBalance())
      })
    return true
  }

  const renderBill = (bill: FavoriteRecord, index: number) => {
    const key = billKey(bill)
    const answer = outcomes?.get(key)
    const due = (
      <AppText bold size="label" color={ink.strong}>
        {money(data?.dues.get(key)?.amount ?? NaN)}
      </AppText>
    )
    if (answer)
      return (
        <KeptBill
          key={index}
          bill={bill}
          mark={<Mark of={answer.outcome} />}
          right={due}
          notice={noticeOf(answer)}
        />
      )
    return (
      <KeptBill
        key={index}
        bill={bill}
        role="checkbox"
        aria-checked={isMarked(key)}
        onPress={() => turn(key)}
        mark={<Mark of={isMarked(key) ? 'marked' : 'unmarked'} />}
        right={isLoading ? <Spinner color={AppColors.lightGray} /> : due}
        notice={isInDoubt(key) ? { text: t('Bills.MaybePaid') } : undefined}
      />
    )
  }

  return (
    <View style={styles.page}>
      <TobNavBar title={t('Bills.BillsPayment')} />
      <View style={styles.balance}>
        <BalanceLine />
      </View>
      <ScrollView style={styles.list}>{rows.map(renderBill)}</ScrollView>
      <View style={styles.footer}>
        {outcomes ? (
          <VQButton
            type="solid"
            title={t('General.done')}
            onPress={() => navigation.navigate('HomeScreen')}
          />
        ) : (
          <VQButton
            type="solid"
            title={t('Bills.PayAll')}
            loading={isLoading}
            onPress={() => setAsking('sure')}
          />
        )}
      </View>
      <GeneralConfirmPopUp
        isModalVisible={asking === 'sure'}
        Massage={t('Bills.Sure')}
        isVisitConfirmBTN
        confirmBtnTitle={t('profile.Yes')}
        Confirm={() => setAsking('pin')}
        isVisitCencelBTN
        cancelBtnTitle={t('profile.Cancel')}
        Cancel={() => setAsking(undefined)}
      />
      <AuthPopup
        headerTitle={t('PaymentFlow.Pay')}
        description={t('TransferMoney.Using')}
        isModalVisible={asking === 'pin'}
        toggleModal={() => setAsking(undefined)}
        payNow={payNow}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  balance: { paddingHorizontal: space.xl, paddingVertical: space.s },
  list: { flex: 1 },
  footer: { padding: space.l },
})
