import { t } from '../../../i18n'
import type { AskedField } from '../../../shared/askedFields'
import type { RegistrationForm } from '../../../store/classicForms'
import { aliasRegex, codeReplaceRegEx } from '../../../utils/inputRules'
import { matches } from '../../../utils/rules'

/** The CliQ alias of the wallet: its number or a name. */
export const aliasAsked = (): AskedField<RegistrationForm>[] => [
  {
    name: 'cliq.aliasType',
    as: 'choice',
    title: t('profile.OverCliQ'),
    options: [
      { value: 'Mobile Type', text: t('Registration.MobileType') },
      { value: 'Alias', text: t('Registration.alias') },
    ],
    required: t('Registration.SelectAliasType'),
  },
  {
    name: 'cliq.alias',
    as: 'text',
    title: t('profile.OverClick'),
    placeholder: t('Registration.alias'),
    maxLength: 10,
    filter: codeReplaceRegEx,
    isVisible: ({ cliq }) => cliq.aliasType === 'Alias',
    rules: [matches(aliasRegex, t('profile.AliasRule'))],
    required: t('Registration.EnterAlias'),
  },
]
