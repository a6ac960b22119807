import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { LookupItem } from '../../services/lookups'
import { AmountField } from '../../shared/components/fields/AmountField'
import { PayingFormScreen } from '../../shared/components/pages/PayingFormScreen'
import { PickField } from '../../shared/components/fields/PickField'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { participants } from '../../shared/participants'
import { useAnswer } from '../../shared/useAnswer'
import { useBalance } from '../../shared/useBalance'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import {
  fetchAllFavorite,
  fetchOperationPurposes,
  fetchParticipants,
} from '../../store/paymentSlices'
import { useAppDispatch } from '../../store/store'
import { IBANValidation } from '../../utils/inputRules'
import { atLeast, atMost, payable, required } from '../../utils/rules'
import { accountFields, collapseSpaces } from './accountFields'
import { bankOf } from './bankOf'
import { FavoriteIBANList } from './FavoriteIBANList'
import type { TransferStackRoutes } from './routes'
import { TransferField } from './TransferField'
import { space } from '../../shared/theme'

const LEAST = 10
const MAX_AMOUNT = 2_000_000

/** Sends money to an account at a Jordanian bank. The bank is found by the IBAN. */
export function IBAN({ navigation }: { navigation: Navigation<TransferStackRoutes> }) {
  const dispatch = useAppDispatch()
  const { run } = useStep()
  const { balance } = useBalance()
  const favourites = useAnswer(fetchAllFavorite, undefined, { isReady: false })
  const { data: banks = [] } = useAnswer(fetchParticipants, participants.banks)
  const purposes = useAnswer(fetchOperationPurposes, {
    ReceiverWalletType: 'M',
    TransactionType: '205=>TransferMoneyIndividual',
  })

  const { iban, fullName, address } = accountFields()
  const limits = [
    required(t('IBAN.lessLimit')),
    atLeast(LEAST, t('IBAN.lessLimit')),
    atMost(MAX_AMOUNT, t('IBAN.AboveLimit')),
    payable(balance),
  ]
  const form = useForm({
    initial: {
      iban: '',
      fullName: '',
      amount: '',
      address: '',
      transferPurpose: null as LookupItem | null,
      note: '',
    },
    fields: {
      iban: {
        ...iban,
        // Until the banks are loaded, an IBAN isn't refused for an unknown bank.
        rules: [
          ...iban.rules,
          (text) => banks.length > 0 && !bankOf(text, banks) && t('IBAN.IBANIsInvalid'),
        ],
      },
      fullName,
      amount: { check: [required(t('TransferMoney.EnterAmount')), ...limits], rules: limits },
      address,
      transferPurpose: { rules: [required(t('IBAN.purpose'))] },
      note: { maxLength: 100 },
    },
    onSubmit: ({ transferPurpose, ...values }) =>
      run(async ({ ask }) => {
        const bankName = bankOf(
          values.iban,
          banks.length ? banks : await ask(dispatch(fetchParticipants(participants.banks))),
        )
        if (!bankName || !transferPurpose) return form.refuse('iban', t('IBAN.IBANIsInvalid'))
        return () =>
          navigation.navigate('PaymentScreen', {
            dataToProcess: {
              paymentType: 'IBAN',
              IsPromoCode: true,
              IsHaveReceipt: false,
              IBANData: {
                IBAN: values.iban,
                fullName: collapseSpaces(values.fullName),
                amount: values.amount,
                bankName,
                address: values.address,
                transferPurpose,
                note: values.note,
              },
            },
          })
      }),
  })
  const { field, values } = form
  const bank = IBANValidation(values.iban) ? bankOf(values.iban, banks) : undefined
  const ibanField = field('iban')

  return (
    <PayingFormScreen
      isPart
      heading={t('TransferMoney.TMEasilyWithVQ')}
      onRefresh={() => void favourites.reload()}
      isFooterPinned
      footer={<VQButton type="solid" title={t('IBAN.Next')} onPress={form.submit} />}
    >
      <View style={styles.strip}>
        <FavoriteIBANList
          enteredIBAN={values.iban}
          selectedContact={(account) =>
            form.set({
              iban: account?.billerNumber ?? '',
              fullName: account?.billerName ?? '',
              address: account?.billerId ?? '',
            })
          }
        />
      </View>
      <TransferField name="iban" {...ibanField} description={ibanField.error || bank?.Txt} />
      <TransferField name="fullName" {...field('fullName')} />
      <AmountField title={t('IBAN.Amount')} {...field('amount')} />
      <TransferField name="address" {...field('address')} />
      <PickField
        title={t('IBAN.TransferPurpose')}
        placeholder={t('IBAN.SelectTransferPurpose')}
        listTitle={t('IBAN.TransferPurpose')}
        rows={purposes}
        show="Txt"
        {...field('transferPurpose')}
      />
      <TransferField name="note" {...field('note')} />
    </PayingFormScreen>
  )
}

const styles = StyleSheet.create({
  // Lets the tiles scroll to the edges of the page, past its margins.
  strip: { marginHorizontal: -space.xl, marginBottom: 16 },
})
