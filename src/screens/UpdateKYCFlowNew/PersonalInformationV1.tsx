import Hourglass from 'lucide/dist/esm/icons/hourglass.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { refused } from '../../services/core/answer'
import { FetchWalletInfo_New } from '../../services/kycInquiry'
import { getWalletIsUnderReview } from '../../services/walletStatus'
import { goBackButton } from '../../session/goBackButton'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { NoticeScreen } from '../../shared/components/pages/NoticeScreen'
import { useAnswer } from '../../shared/useAnswer'
import { isUpdateDue } from './inquiry'
import type { KycUpdateStackRoutes } from './routes'
import { Sections } from './Sections'
import { StartUpdate } from './StartUpdate'

async function inquire() {
  const answer = await FetchWalletInfo_New({ InquiryType: '1=>NormalInquiry' })
  // Any other number says that there is nothing to go by.
  return answer.outcome === 'done' && answer.code !== 1
    ? refused(answer.message, answer.code)
    : answer
}

/** What the server has of the holder, and what of it must be brought up to date. */
export function PersonalInformationV1({
  navigation,
}: ScreenProps<'PersonalInformationV1', KycUpdateStackRoutes>) {
  const record = useAnswer(inquire)
  const leave = () => goBackButton()

  if (getWalletIsUnderReview({ id: record.data?.ContractStatus ?? '' }))
    return (
      <NoticeScreen
        art={<IconArt of={Hourglass} size={180} />}
        heading={t('UpdateKYCNew.Pending approval!')}
        button={t('UpdateKYCNew.Done')}
        onPress={leave}
      >
        {t('UpdateKYCNew.ThankYouUpdating')}
      </NoticeScreen>
    )
  const isDue = !!record.data && isUpdateDue({ inquiry: record.data })
  return (
    <FormScreen
      onBack={leave}
      heading={t(isDue ? 'UpdateKYCNew.UpdateYourInformation' : 'UpdateKYCNew.YourInformation')}
      footer={isDue && <StartUpdate inquiry={record.data!} navigation={navigation} />}
    >
      <AnswerView answer={record}>
        {(inquiry) => <Sections inquiry={inquiry} navigation={navigation} />}
      </AnswerView>
    </FormScreen>
  )
}
