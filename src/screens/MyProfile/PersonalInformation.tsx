import ClipboardClock from 'lucide/dist/esm/icons/clipboard-clock.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { getWalletFieldByName } from '../../services/kycInquiry'
import { getWalletIsUnderReview, getWalletNeedUpdate } from '../../services/walletStatus'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { NoticeScreen } from '../../shared/components/pages/NoticeScreen'
import { useAnswer } from '../../shared/useAnswer'
import { useAppSelector } from '../../store/store'
import { idTypes } from '../../utils/idTypes'
import { UpdateKYCFieldsTypes } from '../ClassicKycUpdate/fieldsTypes'
import { idTypeOf, inquireRecord } from '../ClassicKycUpdate/known'
import { textOf } from '../ClassicKycUpdate/textOf'
import { useKycStart } from '../ClassicKycUpdate/useKycStart'
import type { ProfileStackRoutes } from './routes'

const onPassports = ['PassportNumber', 'PassportExpiry']
const onCards = ['NationalNumber', 'idExpiryDate', 'idenCard']

/** Shows the holder's data from the server. */
export default function PersonalInformation({
  navigation,
}: ScreenProps<'PersonalInformation', ProfileStackRoutes>) {
  const status = useAppSelector(({ userSettings }) => userSettings.UserSettings.walletStatus)
  const isUnderReview = getWalletIsUnderReview(status)
  const needsUpdate = getWalletNeedUpdate(status)
  const record = useAnswer(
    inquireRecord,
    { InquiryType: needsUpdate ? '2=>PreviousAnswers' : '1=>NormalInquiry' },
    { isReady: !isUnderReview },
  )
  const { start, isBusy } = useKycStart()
  if (isUnderReview)
    return (
      <NoticeScreen
        art={<IconArt of={ClipboardClock} size={180} />}
        button={t('General.done')}
        onPress={navigation.goBack}
      >
        {t('Login.WalletUnderReview')}
      </NoticeScreen>
    )
  return (
    <FormScreen
      title={t('profile.MyProfile')}
      heading={t('profile.profileInfo')}
      onRefresh={() => void record.reload()}
      footer={
        needsUpdate && (
          <VQButton
            type="solid"
            title={t('UpdateKYC.Title')}
            loading={isBusy}
            onPress={() => void start()}
          />
        )
      }
    >
      <AnswerView answer={record}>
        {({ FieldDate }) => {
          const held = (name: string) => getWalletFieldByName(FieldDate, name).Value ?? ''
          const isCard = idTypeOf(held('IDType')) === idTypes.nationalId
          const hiddenFields = isCard ? onPassports : onCards
          return UpdateKYCFieldsTypes.filter(
            ({ fieldName }) => !hiddenFields.includes(fieldName),
          ).map(({ fieldName, fieldType }) => (
            <VQTextField
              key={fieldName}
              editable={false}
              title={t(`UpdateKYC.${fieldName}`).trim()}
              value={textOf(held(fieldName), fieldName, fieldType)}
            />
          ))
        }}
      </AnswerView>
    </FormScreen>
  )
}
