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
import { useForm } from '../../../shared/useForm'
import { useStep } from '../../../shared/useStep'
import { holderNow } from '../../../store/store'
import { aliasRegex, specialCharsReplaceRegEx } from '../../../utils/inputRules'
import { matches, required } from '../../../utils/rules'

type Props = {
  title: string
  heading: string
  text?: string
  /** What the field is called. */
  label: string
  button: string
  /** The alias that the wallet is to have, and how it is shown. Otherwise the holder types one. */
  given?: { alias: string; shown: string }
  /** Has the server write an alias that nobody else has. */
  save: (alias: string) => Promise<Answer>
  /** What the holder reads after it; `said` is the server's own text. */
  success: (said: string) => Pick<PopupMessage, 'title' | 'text'>
}

/** Takes a name under which the wallet can be reached through CliQ. */
export function NewAlias({ title, heading, text, label, button, given, save, success }: Props) {
  const navigation = useNavigation<Navigation>()
  const { isBusy, run } = useStep()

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
    initial: { alias: given?.shown ?? '' },
    fields: {
      alias: given
        ? {}
        : {
            filter: specialCharsReplaceRegEx,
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
        type="input"
        title={label}
        placeholder={label}
        {...form.field('alias')}
        editable={!given}
        maxLength={10}
        autoCorrect={false}
        spellCheck={false}
        returnKeyType="done"
      />
    </FormScreen>
  )
}
