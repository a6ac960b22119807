import { t } from '../../i18n'
import { isAliasUsed } from '../../services/aliases'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { useDraftPage } from '../../shared/useDraftPage'
import { useStep } from '../../shared/useStep'
import { classicRegistration } from './pages'
import { useWalletOpening } from './useWalletOpening'

/** Asks whether CliQ reaches the new wallet by its number or by an alias. */
export function AddCliqReg() {
  const { isBusy, run } = useStep()
  const openWallet = useWalletOpening()
  const page = useDraftPage(classicRegistration, 'AddCliqReg', {
    onSubmit: ({ cliq, wallet_number: MSISDN }) =>
      run(async (tools) => {
        const alias = cliq.alias.toUpperCase()
        if (alias)
          await tools.ask(isAliasUsed({ MSISDN, Alias: alias }), {
            title: t('profile.PleaseTryAgain'),
          })
        return openWallet(tools, { alias })
      }),
  })
  return (
    <FormScreen
      title={t('Registration.CliqServices')}
      heading={t('profile.CliqAccount')}
      text={t('profile.AddCliqDes')}
      footer={
        <VQButton
          type="solid"
          title={t('profile.Subscribe')}
          loading={isBusy}
          onPress={page.submit}
        />
      }
    >
      <FormFields asked={page.asked} form={page} />
    </FormScreen>
  )
}
