import AtSign from 'lucide/dist/esm/icons/at-sign.mjs'
import { useNavigation } from '@react-navigation/core'
import { View } from 'react-native'
import { IconArt } from '../../../assets/svg/Art'
import { t } from '../../../i18n'
import type { Navigation } from '../../../navigation/routes'
import { VQ_IsAliasUsed } from '../../../services/aliases'
import type { Answer } from '../../../services/core/answer'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { VQTextField } from '../../../shared/components/fields/VQTextField'
import { FormScreen } from '../../../shared/components/pages/FormScreen'
import type { PopupMessage } from '../../../shared/components/popups/MessageProvider'
import { useDraft } from '../../../shared/useDraft'
import { useForm } from '../../../shared/useForm'
import { useStep } from '../../../shared/useStep'
import { fillAlias } from '../../../store/flowForms'
import { holderNow } from '../../../store/store'
import { aliasRegex, codeReplaceRegEx } from '../../../utils/inputRules'
import { matches, required } from '../../../utils/rules'

type Props = {
  title: string
  heading: string
  text?: string
  label: string
  button: string
  /** A fixed alias, and the text that is shown for it. Without it the holder types one. */
  given?: { alias: string; shown: string }
  /** Called with an alias that is still free. */
  save: (alias: string) => Promise<Answer>
  /** Message after the change. `said` is the server's text. */
  success: (said: string) => Pick<PopupMessage, 'title' | 'text'>
}

/** Form for a CliQ alias. Checks that it is free before saving it. */
export function NewAlias({ title, heading, text, label, button, given, save, success }: Props) {
  const navigation = useNavigation<Navigation>()
  const { isBusy, run } = useStep()
  const typed = useDraft(fillAlias)

  const submit = (alias: string) =>
    run(async ({ ask, tell, said }) => {
      const refused = { title: t('profile.PleaseTryAgain') }
      await ask(VQ_IsAliasUsed({ Alias: alias, MSISDN: holderNow().walletId ?? '' }), refused)
      await ask(save(alias), refused)
      tell({
        icon: 'success',
        ...success(said()),
        onPress: () => navigation.navigate('HomeScreen'),
      })
    })

  const wrong = t('profile.AliasRule')
  const form = useForm({
    ...(given ? { initial: { alias: given.shown } } : { draft: typed }),
    fields: {
      alias: given
        ? {}
        : {
            filter: codeReplaceRegEx,
            maxLength: 10,
            rules: [required(wrong), matches(aliasRegex, wrong)],
          },
    },
    onSubmit: ({ alias }) => void submit(given?.alias ?? alias.toUpperCase()),
  })
  return (
    <FormScreen
      title={title}
      heading={heading}
      text={text}
      footer={<VQButton type="solid" title={button} loading={isBusy} onPress={form.submit} />}
    >
      <View style={{ alignItems: 'center', marginBottom: 24 }}>
        <IconArt of={AtSign} size={120} />
      </View>
      <VQTextField
        title={label}
        isFocus={false}
        placeholder={label}
        {...form.field('alias')}
        editable={!given}
        spellCheck={false}
        returnKeyType="done"
      />
    </FormScreen>
  )
}
