import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { LookupItem } from '../../services/lookups'
import { AmountField } from '../../shared/components/fields/AmountField'
import { beneficiariesOf } from '../../shared/components/people/beneficiaries'
import { checkRecipient } from '../../shared/components/people/checkRecipient'
import { ContactFavoriteList } from '../../shared/components/people/ContactFavoriteList'
import { MobileNumberInput } from '../../shared/components/fields/MobileNumberInput'
import { PayingFormScreen } from '../../shared/components/pages/PayingFormScreen'
import { PickField } from '../../shared/components/fields/PickField'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { participants } from '../../shared/participants'
import { mapAnswered, useAnswer } from '../../shared/useAnswer'
import { useBalance } from '../../shared/useBalance'
import { useForm } from '../../shared/useForm'
import { fetchAllFavorite, fetchParticipants } from '../../store/paymentSlices'
import { changeHolder, holderNow, useAppSelector } from '../../store/store'
import { getMobileNumber, receiverOf } from '../../utils/mobileNumbers'
import { requiredOnSubmit, atLeast, payable, required } from '../../utils/rules'
import type { TransferStackRoutes } from './routes'
import { TransferField } from './TransferField'
import { useReceiver } from './useReceiver'
import { space } from '../../shared/theme'

type Props = {
  navigation: Navigation<TransferStackRoutes>
  route: { params?: { selectedPhone?: string } }
}

/** Whether a destination is our own wallets. The server may list them under another id, but by this name. */
const isOwn = ({ Value, Txt }: Partial<LookupItem> = {}) =>
  Value === 'ZAVADIV0' || Txt?.trim() === t('TransferMoney.OwnWallets')

/** Sends money to a wallet, ours or another provider's, by its number or alias. */
export function Alias({ navigation, route }: Props) {
  const { balance } = useBalance()
  const destinations = useAnswer(fetchParticipants, participants.wallets)
  // The server lists the usual destination second. A chosen one that is no longer listed has to be chosen anew.
  const destinationOf = (chosen: LookupItem | null) =>
    chosen ? destinations.data?.find(({ Value }) => Value === chosen.Value) : destinations.data?.[1]

  const [values, setValues] = useState({
    recipient: route.params?.selectedPhone ?? '',
    amount: '',
    destination: null as LookupItem | null,
    transferPurpose: null as LookupItem | null,
    note: '',
  })
  const { recipient } = values
  const destination = destinationOf(values.destination)
  const isWellFormed = !!recipient && !checkRecipient(recipient, {}).error
  const { purposes, isMissing } = useReceiver(
    receiverOf(recipient),
    destination?.Value,
    isWellFormed && !!destination,
  )

  const form = useForm({
    initial: values,
    held: [values, setValues],
    fields: {
      recipient: {
        // The purposes to choose from depend on the receiver.
        also: () => ({ transferPurpose: null }),
        ...requiredOnSubmit(
          t('TransferMoney.EnterAlias'),
          (recipient) => checkRecipient(recipient, {}).error,
          (recipient, { destination }: typeof values) =>
            getMobileNumber(recipient) === holderNow().walletId &&
            isOwn(destinationOf(destination)) &&
            t('TransferMoney.OwnWallet'),
          () => isMissing && t('TransferMoney.InvalidAlias'),
        ),
      },
      amount: {
        check: [payable(balance)],
        rules: [
          required(t('TransferMoney.EnterAmount')),
          atLeast(1, t('TransferMoney.EnterAmount')),
          payable(balance),
        ],
      },
      destination: {
        also: () => ({ transferPurpose: null }),
        rules: [(chosen) => !destinationOf(chosen) && t('TransferMoney.SelectDestination')],
      },
      transferPurpose: { rules: [required(t('TransferMoney.EnterPurpose'))] },
      note: { maxLength: 100 },
    },
    onSubmit: ({ recipient, amount, note, ...chosen }) => {
      const receiver = receiverOf(recipient)
      const others = holderNow().recentReceivers?.filter((other) => other !== receiver) ?? []
      changeHolder({ recentReceivers: [receiver, ...others].slice(0, 10) })
      navigation.navigate('PaymentScreen', {
        dataToProcess: {
          paymentType: 'Money Transfer',
          IsPromoCode: true,
          IsHaveReceipt: false,
          FavoriteData: { type: '1', searchValue: receiver },
          MoneyTransferData: {
            destination: destinationOf(chosen.destination),
            purpose: chosen.transferPurpose ?? undefined,
            note: note.trim(),
            recipient: receiver,
            amount,
          },
        },
      })
    },
  })
  const { field } = form
  const { data: favourites, reload } = useAnswer(fetchAllFavorite)
  const contacts = useAppSelector(({ contactList }) => contactList.contactList)
  const people = useMemo(
    () => beneficiariesOf(favourites ?? [], contacts, '1'),
    [favourites, contacts],
  )
  const owner = people.find(({ phone }) => phone === receiverOf(recipient))?.name

  const recipientField = field('recipient')
  return (
    <PayingFormScreen
      isPart
      heading={t('TransferMoney.TMEasilyWithVQ')}
      onRefresh={() => void reload()}
      isFooterPinned
      footer={<VQButton type="solid" title={t('TransferMoney.Next')} onPress={form.submit} />}
    >
      <View style={styles.strip}>
        <ContactFavoriteList
          enteredPhone={recipient}
          selectedContact={({ phone }) => recipientField.onChange(phone)}
        />
      </View>
      <MobileNumberInput
        navigation={navigation}
        textTitle={t('TransferMoney.Alias')}
        placeholder={t('TransferMoney.Alias')}
        owner={owner ?? ''}
        {...recipientField}
        error={isMissing ? t('TransferMoney.InvalidAlias') : recipientField.error}
      />
      <AmountField
        title={t('TransferMoney.Amount')}
        // With a receiver that was chosen on another page, only the amount is left to type.
        autoFocus={!!route.params?.selectedPhone}
        {...field('amount')}
      />
      <PickField
        title={t('TransferMoney.Destination')}
        placeholder={t('TransferMoney.SelectDestination')}
        listTitle={t('TransferMoney.Destination')}
        rows={destinations}
        show="Txt"
        {...field('destination')}
        value={destination}
      />
      <PickField
        title={t('TransferMoney.TransferPurpose')}
        placeholder={t('TransferMoney.SelectPurpose')}
        listTitle={t('TransferMoney.TransferPurpose')}
        // The purposes depend on the destination, so a missing list of destinations is what the holder sees here.
        rows={destination ? purposes : mapAnswered(destinations, () => [])}
        show="Txt"
        editable={isWellFormed && !isMissing}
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
