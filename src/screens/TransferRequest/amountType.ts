import { t } from '../../i18n'
import type { AskedField } from '../../shared/askedFields'
import { atLeast, payable } from '../../utils/rules'

export type AmountType = 'Mandatory' | 'Optional'
type Asked = { amountType: AmountType; amount: string; note: string }

/** The fields for the amount, which may be left to the payer, and for the note. */
export const amountAsked = <Values extends Asked>() => {
  const asked: AskedField<Asked>[] = [
    {
      name: 'amountType',
      as: 'choice',
      title: t('RequestMoney.AmountType'),
      options: [
        {
          value: 'Optional',
          text: t('RequestMoney.Optional'),
          description: t('RequestMoney.SelectingTypeMand'),
        },
        {
          value: 'Mandatory',
          text: t('RequestMoney.Mandatory'),
          description: t('RequestMoney.SelectingTypeOptional'),
        },
      ],
    },
    {
      name: 'amount',
      as: 'amount',
      title: t('RequestMoney.Amount'),
      isVisible: ({ amountType }) => amountType === 'Mandatory',
      check: [payable()],
      required: t('TransferMoney.EnterAmount'),
      rules: [atLeast(1, t('TransferMoney.EnterAmount'))],
    },
    {
      name: 'note',
      as: 'text',
      title: t('RequestMoney.Note'),
      placeholder: t('RequestMoney.Note'),
      maxLength: 100,
      multiline: true,
    },
  ]
  return asked as unknown as AskedField<Values>[]
}
