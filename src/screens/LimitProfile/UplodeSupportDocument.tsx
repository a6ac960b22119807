import FileText from 'lucide/dist/esm/icons/file-text.mjs'
import ImageIcon from 'lucide/dist/esm/icons/image.mjs'
import X from 'lucide/dist/esm/icons/x.mjs'
import { useContext, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { SendLimitDocuments } from '../../services/limitProfiles'
import { UploadFile } from '../../services/uploadFile'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FileField } from '../../shared/components/fields/FileField'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { ListItem } from '../../shared/components/lists/ListItem'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { ink } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import { holderNow } from '../../store/store'
import { noteRules } from './noteField'
import { askForDocuments, documentsOf, uploadsOf, type SupportingFile } from './supportingFiles'

const MOST_FILES = 10

/** Uploads the documents that the operator requires for higher limits. */
export default function UplodeSupportDocument({
  navigation,
}: ScreenProps<'UplodeSupportDocument'>) {
  const { say } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const asked = useAnswer(askForDocuments)
  const [files, setFiles] = useState<SupportingFile[]>([])
  const { documents, comment } = asked.data ?? {}
  const filesOf = (nameEN: string) => files.filter((file) => file.nameEN === nameEN)

  const mayAdd = ({ label, nameEN }: NonNullable<typeof documents>[number]) => {
    if (filesOf(nameEN).length < MOST_FILES) return true
    say({
      icon: 'error',
      title: t('ZUZLimitProfile.Error'),
      text: `${t('ZUZLimitProfile.YouCantUploadMoreThan')} ${label}`,
    })
    return false
  }

  const goHome = () => navigation.navigate('HomeScreen')
  const send = (Note: string) =>
    run(async ({ ask, tell }) => {
      const title = t('General.RequestError')
      const upload = UploadFile(uploadsOf(files), 'CBJlimites', holderNow().walletId ?? '')
      const Documents = documentsOf(files, await ask(upload, { title }))
      const succeed = () =>
        tell({
          icon: 'success',
          title: t('PaymentFlow.Success'),
          text: t('ZUZLimitProfile.DocumentsHasBeenUploaded'),
          onPress: goHome,
        })
      await ask(SendLimitDocuments({ Note, Documents }), {
        title,
        onRead(outcome) {
          if (outcome === 'refused') return goHome()
          // No response came. If the documents are still asked for, they stay here for another try.
          if (holderNow().UpgradeStatus !== '3') succeed()
        },
      })
      succeed()
    })
  const form = useForm({
    initial: { note: '' },
    fields: { note: noteRules() },
    onSubmit: (values) => void send(values.note),
  })

  return (
    <FormScreen
      title={t('ZUZLimitProfile.UpgradeLimitProfile')}
      heading={t('ZUZLimitProfile.UploadSupportingDocuments')}
      text={comment}
      footer={
        <VQButton
          type="solid"
          title={t('General.Submit')}
          disabled={!documents?.every(({ nameEN }) => filesOf(nameEN).length)}
          loading={isBusy}
          onPress={form.submit}
        />
      }
    >
      <AnswerView answer={asked}>
        {({ documents }) => (
          <>
            {documents.map((document) => (
              <FileField
                key={document.nameEN}
                title={document.label}
                placeholder={t('ZUZLimitProfile.SelectFiles')}
                hasDocuments
                mayChoose={() => mayAdd(document)}
                onChange={(file) =>
                  file && setFiles((before) => [...before, { ...file, nameEN: document.nameEN }])
                }
              />
            ))}
            <VQTextField
              title={t('General.Note')}
              placeholder={t('ZUZLimitProfile.EnterNotes')}
              {...form.field('note')}
            />
          </>
        )}
      </AnswerView>
      {files.map((file, place) => {
        const document = documents?.find(({ nameEN }) => nameEN === file.nameEN)
        const name = `${document?.label ?? file.nameEN} ${place + 1}`
        return (
          <ListItem
            key={file.uri}
            icon={file.type.startsWith('image/') ? ImageIcon : FileText}
            title={name}
            description={sizeOf(file)}
            right={
              <IconButton
                of={X}
                size={20}
                color={ink.soft}
                label={`${t('General.Remove')} ${name}`}
                onPress={() => setFiles((before) => before.filter((other) => other !== file))}
              />
            }
            style={{
              borderTopWidth: place ? 1 : 0,
              borderTopColor: ink.hairline,
            }}
          />
        )
      })}
    </FormScreen>
  )
}

const sizeOf = ({ size }: SupportingFile) =>
  size === undefined ? undefined : `${Math.max(1, Math.round(size / 1000))} KB`
