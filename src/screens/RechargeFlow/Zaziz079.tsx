import { useState } from 'react'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { VQ_GetVozaEligibleCMSBundles } from '../../services/recharge'
import { PayingFormScreen } from '../../shared/components/pages/PayingFormScreen'
import { PhoneNumberFields, usePhoneNumber } from '../../shared/components/fields/PhoneNumberFields'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useStep } from '../../shared/useStep'
import { holderNow } from '../../store/store'
import { getProviderName } from '../../utils/mobileNumbers'

/** Looks up the internet bundles for a Voza line, the holder's own or another one as a gift. */
export function Zaziz079({ navigation }: { navigation: Pick<Navigation, 'navigate'> }) {
  const { run } = useStep()
  const phone = usePhoneNumber()
  const { number } = phone
  const [refusal, setRefusal] = useState({ number: '', reason: '' })

  const isForeign = !!number && (!number.startsWith('0') || getProviderName(number) !== 'Voza')
  const wrongNumber = t('079offers.checkNumber')
  const refuse = (reason: string) => setRefusal({ number, reason })
  const error = isForeign ? wrongNumber : refusal.number === number ? refusal.reason : ''

  const check = () => {
    if (isForeign || !/^(00962|0)79/.test(number)) return refuse(wrongNumber)
    void run(async ({ ask }) => {
      const Data = await ask(
        VQ_GetVozaEligibleCMSBundles({
          SenderWalletNumber: holderNow().walletId,
          ReceiverWalletNumber: number,
        }),
        {
          onRefused({ message }) {
            phone.release()
            refuse(message)
          },
        },
      )
      return () => navigation.navigate('Offers', { Data, phonenumberoffer: number })
    })
  }

  return (
    <PayingFormScreen
      isPart
      text={t('079offers.internetoffers!')}
      isFooterPinned
      footer={
        <VQButton
          type="solid"
          title={t('079offers.Check')}
          disabled={![10, 13, 14].includes(number.length)}
          onPress={check}
        />
      }
    >
      <PhoneNumberFields
        phone={phone}
        ownNumber={t('079offers.MyNumber,eligibleinternetbolts')}
        error={error}
      />
    </PayingFormScreen>
  )
}
