import type { ComponentProps } from 'react'
import { t } from '../../i18n'
import { AmountField } from '../../shared/components/fields/AmountField'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import type { AmountType } from './amountType'

type Props = {
  type: Pick<ComponentProps<typeof ChoiceField<AmountType>>, 'value' | 'onChange' | 'error'>
  amount: ComponentProps<typeof AmountField>
}

/** Whether the holder asks for so much, or leaves it to whoever pays. */
export const AmountTypeFields = ({ type, amount }: Props) => (
  <>
    <ChoiceField
      title={t('RequestMoney.AmountType')}
      options={[
        {
          value: 'Mandatory',
          text: t('RequestMoney.Mandatory'),
          description: t('RequestMoney.SelectingTypeOptional'),
        },
        {
          value: 'Optional',
          text: t('RequestMoney.Optional'),
          description: t('RequestMoney.SelectingTypeMand'),
        },
      ]}
      {...type}
    />
    {type.value === 'Mandatory' && <AmountField title={t('RequestMoney.Amount')} {...amount} />}
  </>
)
