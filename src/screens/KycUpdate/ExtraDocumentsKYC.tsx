import { t } from '../../i18n'
import type { PickedFile } from '../../platform/picker/types'
import { UploadFile } from '../../services/uploadFile'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AppText } from '../../shared/components/content/AppText'
import { FileField } from '../../shared/components/fields/FileField'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { ink } from '../../shared/theme'
import { useDraftPage } from '../../shared/useDraftPage'
import { useStep } from '../../shared/useStep'
import { holderNow } from '../../store/store'
import { kycUpdate } from './pages'

const MAX_DOCUMENTS = 5

/** Asks for the extra documents that the server requires, as pictures or PDFs. */
export function ExtraDocumentsKYC() {
  const { run } = useStep()
  const page = useDraftPage(kycUpdate, 'ExtraDocumentsKYC', {
    onSubmit({ extraDocs, extraPaths }, next) {
      if (extraPaths.length) return next()
      const files = extraDocs.map(({ uri, type }, index) => ({
        uri,
        type,
        name: `ExtraDoc_${index}`,
      }))
      void run(async ({ ask }) => {
        const sent = await ask(UploadFile(files, 'UpdateKYC', holderNow().walletId ?? ''))
        page.change({ extraPaths: sent })
        return next
      })
    },
  })
  const { extraDocs } = page.values
  const replace = (index: number) => (file: PickedFile | null) =>
    page.change({
      extraDocs: extraDocs.toSpliced(index, 1, ...(file ? [file] : [])),
      extraPaths: [],
    })
  return (
    <FormScreen
      heading={t('UpdateKYCNew.ExtraDocuments!')}
      text={t('UpdateKYCNew.ExtraDocuments')}
      footer={
        <VQButton
          type="solid"
          title={t('UpdateKYCNew.Next')}
          disabled={!extraDocs.length}
          onPress={page.submit}
        />
      }
    >
      {[...extraDocs, null].slice(0, MAX_DOCUMENTS).map((file, index) => (
        <FileField
          key={index}
          hasDocuments
          title={t('UpdateKYCNew.DocumentNumbered', { number: index + 1 })}
          placeholder={t('UpdateKYCNew.Upload')}
          sheetTitle={t('UpdateKYCNew.Upload Extra Document')}
          value={file}
          onChange={replace(index)}
        />
      ))}
      {extraDocs.length === MAX_DOCUMENTS && (
        <AppText color={ink.soft}>{t('UpdateKYCNew.TheMaximumImgae')}</AppText>
      )}
    </FormScreen>
  )
}
