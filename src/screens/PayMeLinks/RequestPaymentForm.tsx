import History from 'lucide/dist/esm/icons/rotate-ccw-clock.mjs'
import { useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { sendRuzOvErivRequest } from '../../services/payMeLinks'
import { AppColors } from '../../shared/colors'
import { AmountField } from '../../shared/components/fields/AmountField'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { checkRecipient } from '../../shared/components/people/checkRecipient'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { Icon } from '../../shared/components/content/Icon'
import { MobileNumberInput } from '../../shared/components/fields/MobileNumberInput'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import { holderNow } from '../../store/store'
import { getMobileNumber } from '../../utils/mobileNumbers'
import { requiredOnSubmit, payable, required } from '../../utils/rules'
import type { PayMeStackRoutes } from './routes'
import { RuzOvErivPopup } from './RuzOvErivPopup'

/** Creates a link that lets its receiver pay the holder by card. */
export function RequestPaymentForm({
  navigation,
}: ScreenProps<'RequestPayment', PayMeStackRoutes>) {
  const { run } = useStep()
  const [sent, setSent] = useState<{ refNum: string; sendURL: string }>()

  const { field, submit } = useForm({
    initial: { phoneNumber: '', amount: '' },
    fields: {
      phoneNumber: requiredOnSubmit(
        t('RuzOvEriv.Errors.ValidMobileNumber'),
        (number) => !getMobileNumber(number) && t('RuzOvEriv.EnterCorrectNumber'),
        (number) => checkRecipient(number, { ownWallet: holderNow().walletId }).error,
      ),
      amount: {
        check: [payable()],
        rules: [required(t('RuzOvEriv.Errors.ValidAmount')), payable()],
      },
    },
    onSubmit: ({ phoneNumber, amount }) =>
      run(async ({ ask }) => {
        const link = await ask(sendRuzOvErivRequest(getMobileNumber(phoneNumber), amount), {
          title: t('General.Errors.error'),
          // If the link was created although no answer came, the history shows it.
          onRead: (outcome) => outcome === 'unknown' && navigation.navigate('RuzOvErivHistory'),
        })
        return () => setSent(link)
      }),
  })

  return (
    <BaseScreen>
      <FormScreen
        text={t('RuzOvEriv.MainHeader')}
        bar={
          <TobNavBar
            title={t('RuzOvEriv.ScreenTitle')}
            icon={<Icon of={History} size={22} color={AppColors.black} />}
            iconLabel={t('RuzOvEriv.History')}
            onRightPress={() => navigation.navigate('RuzOvErivHistory')}
          />
        }
        footer={<VQButton type="solid" title={t('RuzOvEriv.Confirm')} onPress={submit} />}
      >
        <MobileNumberInput
          navigation={navigation}
          isNumber
          sameNumber
          placeholder="07XXXXXXXX"
          {...field('phoneNumber')}
        />
        <AmountField title={t('General.Amount')} {...field('amount')} />
      </FormScreen>
      <RuzOvErivPopup
        visible={!!sent}
        onClose={() => setSent(undefined)}
        referenceNumber={sent?.refNum}
        link={sent?.sendURL}
        onButtonPress={() => navigation.navigate('HomeScreen')}
      />
    </BaseScreen>
  )
}
