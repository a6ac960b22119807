import Hourglass from 'lucide/dist/esm/icons/hourglass.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { refused } from '../../services/core/answer'
import { shows } from '../../services/core/changes'
import { FetchWalletInfo_New } from '../../services/kycInquiry'
import { getWalletIsUnderReview } from '../../services/walletStatus'
import { goBackButton } from '../../session/goBackButton'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { LostAnswer } from '../../shared/components/lists/LostAnswer'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { NoticeScreen } from '../../shared/components/pages/NoticeScreen'
import { useAnswer } from '../../shared/useAnswer'
import { isUpdateDue } from './inquiry'
import type { KycUpdateStackRoutes } from './routes'
import { Sections } from './Sections'
import { StartUpdate } from './StartUpdate'
import { useBegin } from './useBegin'

const inquire = shows(['walletRecord'], async () => {
  const answer = await FetchWalletInfo_New({ InquiryType: '1=>NormalInquiry' })
  // Any other number says that there is nothing to go by.
  return answer.outcome === 'done' && answer.code !== 1
    ? refused(answer.message, answer.code)
    : answer
})

/** What the server has of the holder, and what of it must be brought up to date. */
export function PersonalInformationV1({
  navigation,
}: ScreenProps<'PersonalInformationV1', KycUpdateStackRoutes>) {
  const record = useAnswer(inquire)
  const begin = useBegin(navigation)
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
      footer={isDue && <StartUpdate onStart={() => void begin(record.data!)} />}
    >
      <AnswerView answer={record}>
        {(inquiry) =>
          inquiry.FieldDate.length ? (
            <Sections inquiry={inquiry} onOpen={(page) => void begin(inquiry, page)} />
          ) : (
            <LostAnswer answer={record} />
          )
        }
      </AnswerView>
    </FormScreen>
  )
}
