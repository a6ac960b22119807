import Calendar from 'lucide/dist/esm/icons/calendar.mjs'
import { useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { keyOf } from '../../services/cards'
import { SOACreditCard } from '../../services/heldCreditCards'
import { AppColors } from '../../shared/colors'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { Icon } from '../../shared/components/content/Icon'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import { useCard } from '../../store/cardId'
import { required } from '../../utils/rules'
import { DatePickerMonthYear } from './DatePickerMonthYear'
import type { CardStackRoutes } from './routes'

/** Requests the statement of a credit card for one month. */
export default function CreditCardsSOA({
  navigation,
  route,
}: ScreenProps<'CreditCardsSOA', CardStackRoutes>) {
  const card = useCard(route.params)
  const { run, isBusy } = useStep()
  const [isPicking, setPicking] = useState(false)
  const form = useForm({
    initial: { languageID: '1' as '1' | '2', month: '' },
    fields: { month: { rules: [required(t('CreditCards.SelectStatementDate'))] } },
    onSubmit: ({ languageID, month }) =>
      run(async ({ ask }) => {
        if (!card) return
        const { CardNumber, ExpDate } = keyOf(card)
        const statement = {
          cardNumber: CardNumber,
          cycleDate: month,
          expDate: ExpDate,
          languageID,
        }
        const SOALink = await ask(SOACreditCard(statement), { title: t('General.Errors.Error') })
        return () => navigation.navigate('DownloadStatment', { SOALink })
      }),
  })

  return (
    <FormScreen
      title={t('CreditCards.StatementOfAccount')}
      heading={t('CreditCards.StatementOfAccount')}
      footer={
        <VQButton
          type="solid"
          title={t('General.confirm')}
          loading={isBusy}
          onPress={form.submit}
        />
      }
    >
      <ChoiceField
        title={t('CreditCards.SelectLanguage')}
        isRow
        options={[
          { value: '1', text: t('profile.English') },
          { value: '2', text: t('General.ArabicItself') },
        ]}
        {...form.field('languageID')}
      />
      <VQTextField
        {...form.field('month')}
        title={t('CreditCards.Period')}
        placeholder={t('CreditCards.StatementMonth')}
        onPress={() => setPicking(true)}
        rightIcon={<Icon of={Calendar} size={20} color={AppColors.outlineBlue} />}
      />
      <DatePickerMonthYear
        visible={isPicking}
        onClose={() => setPicking(false)}
        selected={form.values.month}
        onButtonPress={(month) => {
          form.set({ month })
          setPicking(false)
        }}
      />
    </FormScreen>
  )
}
