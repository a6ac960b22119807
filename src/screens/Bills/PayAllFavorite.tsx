import RotateCw from 'lucide/dist/esm/icons/rotate-cw.mjs'
import { useContext, useEffect, useState, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { counted, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { refresh } from '../../payments/refresh'
import { AppColors } from '../../shared/colors'
import { Spoken } from '../../shared/components/content/Announced'
import { AppText } from '../../shared/components/content/AppText'
import { AuthPopup } from '../../shared/components/popups/AuthPopup'
import { BalanceLine } from '../../shared/components/content/BalanceLine'
import { GeneralConfirmPopUp } from '../../shared/components/popups/GeneralConfirmPopUp'
import { Icon } from '../../shared/components/content/Icon'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { LoadingContext } from '../../shared/components/motion/LoadingProvider'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { RowList } from '../../shared/components/lists/RowList'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { Spinner } from '../../shared/components/motion/Spinner'
import { Footer } from '../../shared/components/pages/Footer'
import { ink, space } from '../../shared/theme'
import { useBalance } from '../../shared/useBalance'
import { money } from '../../utils/amounts'
import { formatDateTime, inJordan } from '../../utils/dates'
import { UnansweredPayments } from '../PaymentScreen/UnansweredPayments'
import { UnsavedNotice } from '../PaymentScreen/UnsavedNotice'
import {
  bulkPayment,
  isInquiring,
  mayBePaid,
  isUnanswered,
  isPaid,
  isPayable,
  isUnpriced,
  sumOf,
  type BillToPay,
} from './bulkPayment'
import { SavedBill, type SavedBillProps } from './SavedBill'
import { billKey } from './savedBills'
import { Mark } from './Mark'
import type { BillStackRoutes } from './routes'

/** The text below a bill's names. `isOver`: its payment was sent and has ended. */
function noticeOf(row: BillToPay, isOver: boolean): SavedBillProps['notice'] {
  if (isPaid(row)) return { text: t('PaymentFlow.WasPaid'), tone: 'good' }
  if (isOver && isUnanswered(row)) return { text: t('PaymentFlow.Unknown'), tone: 'bad' }
  if (row.trouble !== undefined) {
    // A lost price alone would read as if the bill may have been paid.
    const parts = [(isOver || !row.trouble) && t('PaymentFlow.WasNotPaid'), row.trouble]
    return { text: parts.filter(Boolean).join('. '), tone: row.payment ? 'bad' : 'plain' }
  }
  if (isUnanswered(row)) return { text: t('Bills.MaybePaid'), tone: 'bad' }
  if (isUnpriced(row)) return { text: `${t('Bills.DueAmount')}: —` }
  const time = row.paidAt && formatDateTime(inJordan(row.paidAt).toDate())
  return time ? { text: t('PaymentFlow.PaidAt', { time }) } : undefined
}

/** Pays several saved bills with one PIN, and shows the outcome of each. */
export function PayAllFavorite({
  navigation,
  route,
}: ScreenProps<'PayAllFavorite', BillStackRoutes>) {
  const { selectedData } = route.params
  const { startWaiting } = useContext(LoadingContext)
  const { say } = useContext(MessageContext)
  const [bulk] = useState(() => bulkPayment(selectedData))
  const bills = useSyncExternalStore(bulk.onChange, bulk.rows)
  useEffect(() => void bulk.askAll(), [bulk])
  const { reload: readBalance } = useBalance()
  useEffect(() => void readBalance(), [readBalance])
  // Bills that the holder has toggled. All start selected, but for those that may already have been paid.
  const [toggled, setToggled] = useState<string[]>([])
  const [asking, setAsking] = useState<'sure' | 'pin'>()
  /** The bills that were sent, in the order of their answers. */
  const [answered, setAnswered] = useState<string[]>()

  const isMarked = (row: BillToPay) =>
    isPayable(row) && mayBePaid(row) === toggled.includes(row.key)
  const toggle = ({ key }: BillToPay) =>
    setToggled(toggled.includes(key) ? toggled.filter((one) => one !== key) : [...toggled, key])

  // Bills without a known amount stay in the list, so that the holder sees that they weren't paid.
  const left = bills.filter((row) => !answered?.includes(row.key) && isUnpriced(row))
  const distinct = answered
    ? [...answered.map((key) => bills.find((row) => row.key === key)!), ...left]
    : bills
  // A bill that was saved under several names is paid once, so it has one row with all of them.
  const namesOf = ({ key }: BillToPay) => [
    ...new Set(selectedData.filter((bill) => billKey(bill) === key).map((bill) => bill.billName)),
  ]
  const rows = distinct.map((row) => ({
    ...row,
    bill: { ...row.bill, billName: namesOf(row).filter(Boolean).join(' · ') },
  }))

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        // A sign-out closes the page (RESET), maybe before the holder has read the outcomes.
        if (answered && data.action.type !== 'RESET') void bulk.forget()
      }),
    [navigation, answered, bulk],
  )

  const marked = bills.filter(isMarked)
  const total = marked.reduce((sum, row) => sum + sumOf(row)!, 0)
  const isComplete = !bills.some(isInquiring)
  const payAll = () => {
    if (marked.length) setAsking('sure')
    else say({ icon: 'error', title: t('Bills.SelectBills') })
  }
  const payNow = (pin: string) => {
    // This overlay can't be cancelled: the page below would offer to pay the same bills again.
    const stopWaiting = startWaiting()
    void bulk
      .pay(
        marked.map(({ key }) => key),
        pin,
      )
      .then(setAnswered)
      .finally(() => {
        stopWaiting()
        refresh()
      })
  }

  const outcomeOf = (row: BillToPay) => {
    // Bills of different billers may have the same name.
    const bill = [row.bill.billName, !isUnpriced(row) && money(sumOf(row)!)]
    return `${bill.filter(Boolean).join(' ')}: ${noticeOf(row, !!answered?.includes(row.key))?.text}`
  }

  const renderBill = (row: BillToPay) => {
    const { bill } = row
    // After the payment nothing on this page could pay the bill.
    const canAskAgain = isUnpriced(row) && !answered
    const isSent = !!answered?.includes(row.key)
    const notice = noticeOf(row, isSent)
    const right = isInquiring(row) ? (
      <Spinner color={AppColors.lightGray} />
    ) : canAskAgain ? (
      <Icon of={RotateCw} size={20} color={AppColors.outlineBlue} />
    ) : (
      <AppText bold size="label" color={ink.strong}>
        {!isUnpriced(row) && money(sumOf(row)!)}
      </AppText>
    )
    if (isSent || !isPayable(row)) {
      const outcome = isPaid(row) ? 'done' : isUnanswered(row) ? 'unknown' : 'refused'
      return (
        <SavedBill
          bill={bill}
          mark={isSent || isPaid(row) ? <Mark of={outcome} /> : <Mark of="none" />}
          right={right}
          notice={notice}
          onPress={canAskAgain ? () => void bulk.ask(row) : undefined}
        />
      )
    }
    return (
      <SavedBill
        bill={bill}
        role="checkbox"
        aria-checked={isMarked(row)}
        onPress={() => toggle(row)}
        mark={<Mark of={isMarked(row) ? 'marked' : 'unmarked'} />}
        right={right}
        notice={notice}
      />
    )
  }

  return (
    <View style={styles.page}>
      <TobNavBar title={t('Bills.BillsPayment')} />
      <View style={styles.balance}>
        <BalanceLine />
      </View>
      <RowList rows={rows} renderRow={renderBill} style={styles.list} />
      <Spoken>{answered ? rows.map(outcomeOf).join('. ') : ''}</Spoken>
      <Footer>
        {answered ? (
          <VQButton
            type="solid"
            title={t('General.done')}
            onPress={() => navigation.navigate('HomeScreen')}
          />
        ) : (
          <>
            {isComplete && (
              <ScrollView style={styles.unanswered} contentContainerStyle={styles.notices}>
                <UnansweredPayments
                  isShown={(sent) => bills.some(({ payment }) => payment?.matches(sent))}
                />
              </ScrollView>
            )}
            <UnsavedNotice />
            <ValueRow
              isStrong
              label={t('PaymentFlow.TotalAmount')}
              fils={isComplete ? total : undefined}
            />
            <VQButton
              type="solid"
              title={t('Bills.PayAll')}
              loading={!isComplete}
              onPress={payAll}
            />
          </>
        )}
      </Footer>
      <GeneralConfirmPopUp
        visible={asking === 'sure'}
        title={t('Bills.PayAll')}
        Massage={t('Bills.Sure')}
        isVisitConfirmBTN
        confirmBtnTitle={t('profile.Yes')}
        Confirm={() => setAsking('pin')}
        isVisitCencelBTN
        cancelBtnTitle={t('profile.Cancel')}
        onClose={() => setAsking(undefined)}
      />
      <AuthPopup
        headerTitle={t('PaymentFlow.Pay')}
        subject={`${counted('Bills.BillCount', marked.length)}: ${money(total)}`}
        description={t('TransferMoney.Using')}
        visible={asking === 'pin'}
        onClose={() => setAsking(undefined)}
        onHolder={payNow}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  balance: { paddingHorizontal: space.xl, paddingVertical: space.s },
  list: { flex: 1 },
  // Many of them would leave no room for the bills. The second one is cut, so that it can be seen that there are more.
  unanswered: { flexGrow: 0, maxHeight: 140 },
  notices: { gap: space.s },
})
