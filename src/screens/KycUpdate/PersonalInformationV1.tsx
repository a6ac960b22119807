import Hourglass from 'lucide/dist/esm/icons/hourglass.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { unknown } from '../../services/core/answer'
import { shows } from '../../services/core/changes'
import { FetchWalletInfo_New, type RequiredFieldsKYC } from '../../services/kycInquiry'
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
import { beginUpdate } from './beginUpdate'

const isUnderReview = (record?: RequiredFieldsKYC) =>
  getWalletIsUnderReview({ id: record?.ContractStatus ?? '' })

const inquire = shows(['walletRecord'], async () => {
  const answer = await FetchWalletInfo_New({ InquiryType: '1=>NormalInquiry' })
  if (answer.outcome !== 'done') return answer
  // Only a record under review may come without its fields: they aren't shown then.
  return answer.data.FieldDate.length || isUnderReview(answer.data) ? answer : unknown
})

/** The holder's record, with the sections that need an update. */
export function PersonalInformationV1({
  navigation,
}: ScreenProps<'PersonalInformationV1', KycUpdateStackRoutes>) {
  const record = useAnswer(inquire)
  const leave = () => goBackButton()

  if (isUnderReview(record.data))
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
      footer={isDue && <StartUpdate onStart={() => beginUpdate(navigation, record.data!)} />}
    >
      <AnswerView answer={record}>
        {(inquiry) => (
          <Sections inquiry={inquiry} onOpen={(page) => beginUpdate(navigation, inquiry, page)} />
        )}
      </AnswerView>
    </FormScreen>
  )
}
