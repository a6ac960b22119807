import { t } from '../../../i18n'
import { UploadFile } from '../../../services/uploadFile'
import { AppText } from '../../../shared/components/content/AppText'
import { FileField } from '../../../shared/components/fields/FileField'
import { ink } from '../../../shared/theme'
import { useDraftPage } from '../../../shared/useDraftPage'
import { useStep } from '../../../shared/useStep'
import type { DocumentName } from '../../../store/flowForms'
import { useAppSelector } from '../../../store/store'
import { documentNames, uploadNames } from './documents'
import { application } from './pages'
import { StepScreen } from './StepScreen'

const isKnown = (name: string): name is DocumentName => name in uploadNames

/** Asks for the required documents. They are uploaded here, and the application sends their paths. */
export function UploadDocuments() {
  const { run } = useStep()
  const { walletId = '' } = useAppSelector((state) => state.userSettings.UserSettings)
  const page = useDraftPage(application, 'UploadDocuments', {
    onSubmit: ({ documents: picked }, next) =>
      run(async ({ ask }) => {
        const files = documentNames.flatMap((name) => {
          const file = picked[name]
          return file ? { name, file } : []
        })
        const sent = files.map(({ name, file: { uri, type } }) => ({
          uri,
          type,
          name: uploadNames[name],
        }))
        const stored = await ask(UploadFile(sent, 'CreditCardRequests', walletId))
        const paths = Object.fromEntries(files.map(({ name }, index) => [name, stored[index]]))
        page.change({ paths })
        return next
      }),
  })
  const { requiredDocuments } = page.values
  const isAllKnown = requiredDocuments.every(isKnown)
  return (
    <StepScreen
      step={7}
      heading={t('CreditCardRequest.upload documents')}
      onNext={page.submit}
      isComplete={page.isComplete && isAllKnown}
    >
      {requiredDocuments.filter(isKnown).map((name) => (
        <FileField
          key={name}
          hasDocuments
          title={t(`CreditCardRequest.documents.${name}`)}
          sheetTitle={t(`CreditCardRequest.uploads.${name}`)}
          placeholder={t('CreditCardRequest.Click to Upload')}
          {...page.field(`documents.${name}`)}
        />
      ))}
      {!isAllKnown && (
        <AppText color={ink.warning}>{t('CreditCardRequest.NewerAppNeeded')}</AppText>
      )}
    </StepScreen>
  )
}
