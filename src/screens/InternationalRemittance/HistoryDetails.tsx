import dayjs from 'dayjs'
import Pencil from 'lucide/dist/esm/icons/pencil.mjs'
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { isRTL, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { CancelRemittance, type CodeItem } from '../../services/remittances'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { Panel } from '../../shared/components/content/Panel'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { still } from '../../shared/live'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useShare } from '../../shared/useShare'
import { useStep } from '../../shared/useStep'
import { fetchCancelReasons, fetchRemittanceHistory } from '../../store/remittanceSlices'
import { useAppDispatch } from '../../store/store'
import { money, toFils } from '../../utils/amounts'
import { parseMonthFirst, formatDate, jordanNow } from '../../utils/dates'
import { fullName } from './namesAsked'
import { isOpen, statusOf } from './remittanceStatus'
import type { RemittanceStackRoutes } from './routes'
import { ShareHeading } from './ShareHeading'

function timeOf(text: string) {
  const at = parseMonthFirst(text)
  if (!at) return text
  if (!isRTL()) return dayjs(at).locale('en').format('MMM DD, YYYY - hh:mm A')
  const day = formatDate(at, { day: '2-digit', month: 'short', year: 'numeric' })
  return `${day} - ${formatDate(at, { hour: '2-digit', minute: '2-digit', hour12: true })}`
}

const isToday = (text: string) =>
  parseMonthFirst(text)?.toDateString() === jordanNow().toDate().toDateString()

/** A remittance. Until it is collected, it can be cancelled and its receiver's name corrected. */
export function HistoryDetails({
  navigation,
  route,
}: ScreenProps<'HistoryDetails', RemittanceStackRoutes>) {
  const { selectItem } = route.params
  const list = useAnswer(fetchRemittanceHistory)
  // The list is newer than the route's params after a change on this page.
  const row = list.data?.find(({ RefID }) => RefID === selectItem.RefID) ?? selectItem
  const dispatch = useAppDispatch()
  const { confirm } = useContext(MessageContext)
  const { run } = useStep()
  const share = useShare()
  const status = statusOf(row)
  const name = fullName(row.RecieverFirstName, row.RecieverLastName)
  const amount = money(toFils(row.Amount))

  const cancel = ({ Code }: CodeItem) =>
    run(async ({ ask, tell, said }) => {
      await ask(CancelRemittance({ CancelReasonCode: Code, RefID: row.RefID }))
      tell({
        icon: 'success',
        text: said() || t('PaymentFlow.TransactionDone'),
        onPress: () => navigation.navigate('HistoryTransaction'),
      })
    })

  const onItemSelectedCancelReasonsValue = (reason: CodeItem) =>
    confirm({
      icon: 'error',
      title: t('IRFlow.CancelQuestion'),
      text: t(isToday(row.Trxdate) ? 'IRFlow.RefundWithFees' : 'IRFlow.RefundWithoutFees'),
      button: t('profile.Yes'),
      onPress: () => void cancel(reason),
      hasCross: true,
    })

  const onItemSelectedCancelReasons = () =>
    run(async ({ ask }) => {
      const itemsData = await ask(dispatch(fetchCancelReasons({ RefID: row.RefID })))
      return () =>
        navigation.navigate('SearchPicker', {
          itemsData: still(itemsData),
          nameProp: 'Description',
          onItemSelected: onItemSelectedCancelReasonsValue,
        })
    })

  const handleShare = () =>
    void share(
      t('IRFlow.Shared', {
        name,
        amount,
        received: row.RecievedAmount,
        country: row.Dest_country,
        reference: row.MpayRefNumber,
        mtcn: row.MTCN,
      }),
    )

  const isLost = !list.data && !list.isLoading
  return (
    <FormScreen
      onClose={() => navigation.goBack()}
      footer={
        !isLost &&
        isOpen(row) && (
          <VQButton
            type="outline"
            title={t('IRFlow.CancelTransfer')}
            onPress={onItemSelectedCancelReasons}
            style={styles.cancel}
            titleStyle={styles.cancelTitle}
          />
        )
      }
    >
      <AnswerView answer={{ ...list, data: isLost ? undefined : row }}>
        {() => (
          <View style={styles.page}>
            <ShareHeading onShare={handleShare} />
            <Panel>
              <ValueRow label={t('IRFlow.TransactionNumber')} value={row.TransactionID} />
              <ValueRow
                label={t('IRFlow.RecipientName')}
                value={
                  isOpen(row) ? (
                    <View style={styles.name}>
                      <AppText size="label" color={ink.strong} style={styles.text}>
                        {name}
                      </AppText>
                      <IconButton
                        of={Pencil}
                        size={18}
                        color={AppColors.outlineBlue}
                        label={t('IRFlow.EditName')}
                        onPress={() => navigation.navigate('EditName', { selectItem: row })}
                        style={styles.edit}
                      />
                    </View>
                  ) : (
                    name
                  )
                }
              />
              <ValueRow label={t('IRFlow.DeductedAmount')} value={amount} />
              <ValueRow label={t('IRFlow.RecipientGets')} value={row.RecievedAmount} />
              <ValueRow
                label={t('IRFlow.Status')}
                value={
                  <AppText bold size="label" color={status.color}>
                    {status.text}
                  </AppText>
                }
              />
              <ValueRow label={t('IRFlow.TransactionDateAndTime')} value={timeOf(row.Trxdate)} />
              <ValueRow label={t('IRFlow.MTCN')} value={row.MTCN} />
              <ValueRow label={t('IRFlow.PaymentCountry')} value={row.Dest_country} />
            </Panel>
          </View>
        )}
      </AnswerView>
    </FormScreen>
  )
}

const styles = StyleSheet.create({
  page: { gap: space.m },
  name: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  text: { flexShrink: 1 },
  // As high as the text, so that the name stands level with its label.
  edit: { width: 32, height: 32, marginVertical: -5 },
  cancel: { borderColor: AppColors.errorRed },
  cancelTitle: { color: AppColors.errorRed },
})
