import Lightbulb from 'lucide/dist/esm/icons/lightbulb.mjs'
import MessageSquareWarning from 'lucide/dist/esm/icons/message-square-exclamation-point.mjs'
import X from 'lucide/dist/esm/icons/x.mjs'
import { useState } from 'react'
import { View } from 'react-native'
import { t } from '../../../i18n'
import { SubmitFeedback } from '../../../services/tickets'
import { UploadFile } from '../../../services/uploadFile'
import { holderNow } from '../../../store/store'
import { space } from '../../theme'
import { useStep } from '../../useStep'
import { VQButton } from '../buttons/VQButton'
import { VQTextField } from '../fields/VQTextField'
import { ListItem } from '../lists/ListItem'
import { Sheet } from './Sheet'

type Props = {
  visible: boolean
  onClose: () => void
  /** A picture that is sent with the text. */
  attachment?: string
}

/** Collects a problem report or a suggestion and sends it to the support team. */
export function ShakeToShare({ visible, onClose, attachment }: Props) {
  const [title, setTitle] = useState<'Feedback' | 'Suggestion'>()
  const [text, setText] = useState('')
  const { run, isBusy } = useStep()
  const [wasVisible, setWasVisible] = useState(visible)
  if (visible !== wasVisible) {
    setWasVisible(visible)
    setTitle(undefined)
  }

  const send = () =>
    run(async ({ ask }) => {
      const { walletId = '' } = holderNow()
      const [image] = attachment
        ? await ask(UploadFile([{ uri: attachment, name: '_feedbackImage' }], 'Feedback', walletId))
        : ['']
      await ask(
        SubmitFeedback({
          walletNumber: walletId,
          title: title!,
          description: text,
          screenName: 'General',
          image,
        }),
      )
      return onClose
    })

  return (
    <Sheet visible={visible} onClose={onClose} title={t('General.SendFeedback')}>
      {title ? (
        <View style={{ gap: space.l, alignItems: 'center' }}>
          <VQTextField
            title={t('General.YourWords')}
            isFocus={false}
            value={text}
            onChange={setText}
            multiline
          />
          <VQButton
            type="solid"
            title={t('General.SendFeedbackButton')}
            loading={isBusy}
            onPress={() => void send()}
          />
        </View>
      ) : (
        <>
          <ListItem
            icon={MessageSquareWarning}
            title={t('General.ReportProblem')}
            onPress={() => setTitle('Feedback')}
          />
          <ListItem
            icon={Lightbulb}
            title={t('General.SuggestFeature')}
            onPress={() => setTitle('Suggestion')}
          />
          <ListItem icon={X} title={t('General.Dismiss')} onPress={onClose} />
        </>
      )}
    </Sheet>
  )
}
