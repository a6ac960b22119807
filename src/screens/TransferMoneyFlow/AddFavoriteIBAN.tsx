import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AddToFavorite } from '../../services/favourites'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import type { PopupMessage } from '../../shared/components/popups/MessageProvider'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { beginDraft, useDraft } from '../../shared/useDraft'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import { fillFavoriteAccount } from '../../store/flowForms'
import { specialCharacterReg } from '../../utils/inputRules'
import { required } from '../../utils/rules'
import { accountFields, collapseSpaces } from './accountFields'
import type { TransferStackRoutes } from './routes'
import { TransferField } from './TransferField'

/** Saves a bank account as a favourite. */
export function AddFavoriteIBAN({ navigation }: ScreenProps<'AddFavorite', TransferStackRoutes>) {
  const { run } = useStep()
  const { iban, fullName, address } = accountFields()
  // Kept until the account is saved: after a lost response the list of favourites opens.
  const draft = useDraft(fillFavoriteAccount)

  const messageThenBack = (icon: 'success' | 'error', text: string): PopupMessage => ({
    icon,
    text,
    button: t('TransactionHistory.done'),
    onPress: () => navigation.goBack(),
  })
  const { field, submit } = useForm({
    draft,
    fields: {
      iban,
      nickName: {
        filter: specialCharacterReg,
        maxLength: 50,
        rules: [required(t('IBAN.nicknameError'))],
      },
      fullName,
      address,
    },
    onSubmit: (values) =>
      run(async ({ ask, tell }) => {
        const account = {
          contact: '',
          favType: '4',
          billerNumber: values.iban,
          billerName: collapseSpaces(values.fullName),
          billName: values.nickName,
          billerId: values.address,
          serviceType: 'IBAN',
          servicesIdentity: 'IBANService',
        }
        await ask(AddToFavorite([account]), {
          onRefused: () => tell(messageThenBack('error', t('IBAN.AlreadyFav'))),
        })
        beginDraft(fillFavoriteAccount)
        tell(messageThenBack('success', t('IBAN.favoriteAdd')))
      }),
  })

  return (
    <FormScreen
      title={t('IBAN.AddFavoriteBeneficiaries')}
      heading={t('IBAN.AddBeneficiary')}
      footer={<VQButton type="solid" title={t('IBAN.Save')} onPress={submit} />}
    >
      <TransferField name="iban" {...field('iban')} />
      <VQTextField
        title={t('IBAN.nickname')}
        placeholder={t('IBAN.nickname')}
        {...field('nickName')}
      />
      <TransferField name="fullName" {...field('fullName')} />
      <TransferField name="address" {...field('address')} />
    </FormScreen>
  )
}
