import ScanQrCode from 'lucide/dist/esm/icons/scan-qr-code.mjs'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { MerchantData } from '../../payments/descriptor'
import type { QrCode } from '../../platform/qrReader/types'
import type { LookupItem } from '../../services/lookups'
import { DecodeMerchantQR, type MerchantOfCode } from '../../services/merchants'
import { AppColors } from '../../shared/colors'
import { AmountField } from '../../shared/components/fields/AmountField'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { PayingFormScreen } from '../../shared/components/pages/PayingFormScreen'
import { PickField } from '../../shared/components/fields/PickField'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { noAnswer } from '../../shared/messages'
import { participants } from '../../shared/participants'
import { useAnswer } from '../../shared/useAnswer'
import { useBalance } from '../../shared/useBalance'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import { fetchParticipants } from '../../store/paymentSlices'
import { codeReplaceRegEx } from '../../utils/inputRules'
import { atMost, payable, required, when } from '../../utils/rules'

/** The form to pay a merchant, by a scanned QR code or by the merchant's name. */
export default function MerchantFlow({ navigation, route }: ScreenProps<'Merchant'>) {
  const { confirm } = useContext(MessageContext)
  const { run } = useStep()
  const { balance } = useBalance()
  const providers = useAnswer(fetchParticipants, participants.companies)
  const [isQR, setQR] = useState(!!route.params?.QRData)
  const [decoded, setDecoded] = useState<MerchantOfCode>()

  const isTyped = () => !isQR
  // The first provider until another is chosen. One that is no longer listed has to be chosen anew.
  const providerOf = (chosen: LookupItem | null) =>
    chosen ? providers.data?.find(({ Value }) => Value === chosen.Value) : providers.data?.[0]
  const { field, values, set, submit } = useForm({
    initial: { merchantName: '', amount: '', ServiceProvider: null as LookupItem | null, note: '' },
    fields: {
      merchantName: {
        filter: codeReplaceRegEx,
        rules: [
          required(t('MerchantFlow.enterMerchant')),
          when(isTyped, (name) => !/^.{3,10}$/.test(name) && t('MerchantFlow.enterMerchant')),
        ],
      },
      amount: {
        check: [payable(balance)],
        rules: [
          required(t('TransferMoney.EnterAmount')),
          atMost(balance, t('MerchantFlow.PleaseCheckYourBalance')),
          payable(),
        ],
      },
      ServiceProvider: {
        isVisible: isTyped,
        rules: [(chosen) => !providerOf(chosen) && t('MerchantFlow.serviceProdiver')],
      },
      note: { maxLength: 100 },
    },
    onSubmit: ({ merchantName, amount, note, ...chosen }) => {
      const ServiceProvider = providerOf(chosen.ServiceProvider)
      const MerchantData: MerchantData =
        isQR && decoded
          ? {
              isQR: true,
              qr: {
                MerchServiceName: decoded.serviceName,
                Amount: decoded.transactionAmount,
                Comments: note,
                ServiceProvider,
                TerminalUserID: decoded.TermianlID,
                MerchChannel: decoded.MerchChannel,
                RefernceNumber: decoded.BillNumber,
              },
            }
          : {
              isQR: false,
              merchant: { serviceName: merchantName, amount, ServiceProvider, Notes: note },
            }
      navigation.navigate('PaymentScreen', {
        dataToProcess: {
          paymentType: 'Merchant',
          IsPromoCode: true,
          IsHaveReceipt: false,
          MerchantData,
        },
      })
    },
  })

  const decode = ({ data }: QrCode) =>
    run(async ({ wait, tell }) => {
      const answer = await wait(DecodeMerchantQR({ QRCode: data }))
      if (answer.outcome === 'done') {
        setDecoded(answer.data)
        setQR(true)
        set({ merchantName: answer.data.serviceName, amount: answer.data.transactionAmount })
      } else if (answer.outcome === 'refused') {
        setQR(false)
        tell({
          icon: 'error',
          title: t('QRFlow.QRError'),
          text: t('QRFlow.SomethingWentWrong'),
          button: t('QRFlow.Retry'),
        })
      } else {
        confirm({
          ...noAnswer(),
          button: t('QRFlow.Retry'),
          onPress: () => void decode({ type: '', data }),
        })
      }
    })
  const start = useEffectEvent(() => {
    if (route.params?.QRData) void decode(route.params.QRData)
  })
  useEffect(() => start(), [])

  // Pushed, since `navigate` would return to a reader below this page, with another `onScan`.
  const openReader = () =>
    navigation.push('QRReader', {
      onScan(code) {
        void decode(code)
        navigation.goBack()
      },
    })

  return (
    <PayingFormScreen
      title={t('MerchantFlow.MerchantPayment')}
      heading={t('MerchantFlow.InstantOnTheSpot')}
      isFooterPinned
      footer={<VQButton type="solid" title={t('General.Next')} onPress={submit} />}
    >
      <VQTextField
        title={t('MerchantFlow.MerchantName')}
        placeholder={t('MerchantFlow.MerchantName')}
        editable={!isQR}
        rightIcon={
          <IconButton
            of={ScanQrCode}
            color={AppColors.outlineBlue}
            label={t('QRFlow.ScanQR')}
            onPress={openReader}
          />
        }
        {...field('merchantName')}
      />
      <AmountField title={t('MerchantFlow.Amount')} editable={!isQR} {...field('amount')} />
      {!isQR && (
        <PickField
          title={t('MerchantFlow.Participant')}
          placeholder={t('MerchantFlow.Participant')}
          listTitle={t('MerchantFlow.Participant')}
          rows={providers}
          show="Txt"
          {...field('ServiceProvider')}
          value={providerOf(values.ServiceProvider)}
        />
      )}
      <VQTextField
        title={t('MerchantFlow.AddNite')}
        placeholder={t('MerchantFlow.WriteHere')}
        {...field('note')}
      />
    </PayingFormScreen>
  )
}
