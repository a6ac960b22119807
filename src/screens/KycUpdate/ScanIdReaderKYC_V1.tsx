import { useContext } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { GetCSPDInfo } from '../../services/registration'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { useDraft } from '../../shared/useDraft'
import { fillUpdateKycFlowForm } from '../../store/kycUpdate'
import { holderNow } from '../../store/store'
import { CardScan } from '../../shared/capture/card/CardScan'
import { renewedCard } from '../../shared/capture/card/cardKinds'
import { faultOfOwner } from '../../shared/capture/card/faultOfOwner'
import { offerRetry } from '../../shared/capture/card/offerRetry'
import type { CardVerdict, ScannedCard } from '../../shared/capture/card/useCardScan'
import { firstCaptureScreen } from './captures'
import { held } from './inquiry'
import type { KycUpdateStackRoutes } from './routes'

type Front = { nationalId: string }
type Back = { birthOfDate: string; CardIdNumber: string; NationalNumber: string }

/** Scans a Jordanian ID card. The civil registry's record of it replaces the holder's data. */
export function ScanIdReaderKYC_V1({
  navigation,
}: ScreenProps<'ScanIdReaderKYC_V1', KycUpdateStackRoutes>) {
  const { now, change } = useDraft(fillUpdateKycFlowForm)
  const { say } = useContext(MessageContext)

  async function identify(card: ScannedCard<Front, Back>): Promise<CardVerdict> {
    const { front, back } = card
    const { birthOfDate, CardIdNumber, NationalNumber } = back.text
    const own = held(now(), 'NationalNumber')
    const fault = faultOfOwner(own, front.text.nationalId, NationalNumber)
    if (fault) return new Promise((decide) => say({ ...fault, onPress: () => decide('refused') }))
    const answer = await GetCSPDInfo({
      MSISDN: holderNow().walletId,
      BirthDate: birthOfDate,
      DocID: CardIdNumber,
      NID: NationalNumber,
    })
    if (!navigation.isFocused()) return
    if (answer.outcome === 'unknown') return offerRetry(say, () => identify(card))
    if (answer.outcome === 'refused' || !answer.data) {
      say({
        icon: 'reject',
        title: t('UpdateKYCNew.Please try Later'),
        text: answer.message,
        onPress: navigation.goBack,
      })
      return 'refused'
    }
    change({
      frontIdImage: front.picture,
      backIdImage: back.picture,
      backIdText: back.text,
      cspdInfo: answer.data,
    })
    navigation.replace(firstCaptureScreen(now()))
  }

  return (
    <CardScan<Front, Back>
      kind={renewedCard}
      name={t('NewRegistration.NationalID')}
      onRead={identify}
      onGiveUp={() => navigation.replace('FailedPopupKYC')}
      onLeave={navigation.goBack}
    />
  )
}
