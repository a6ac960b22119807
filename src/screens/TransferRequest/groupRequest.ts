import { t } from '../../i18n'
import { draftPages } from '../../shared/draftPages'
import { fillTransferRequestForm, type TransferRequestForm } from '../../store/flowForms'
import { fetchGetOccasionsList } from '../../store/paymentSlices'
import { dayText, jordanNow } from '../../utils/dates'
import { required } from '../../utils/rules'
import { amountAsked } from './amountType'
import { frequencies } from './frequencies'

const times = Array.from({ length: 11 }, (_, index) => ({ Txt: String(index + 2) }))

const isOnce = ({ amountTypeRec }: TransferRequestForm) => amountTypeRec === 'OneTime'
const isRepeated = (request: TransferRequestForm) => !isOnce(request)

/** The pages of a group request. */
export const groupRequest = draftPages({
  draft: fillTransferRequestForm,
  pages: [
    {
      name: 'SendRequestGroup',
      asked: () => [
        {
          name: 'eventId',
          as: 'pick',
          title: t('RequestMoney.OccasionType'),
          placeholder: t('RequestMoney.OccasionType'),
          rows: fetchGetOccasionsList,
          show: 'Desc',
          keeps: 'ID',
          required: t('RequestMoney.EnterOccasion'),
        },
        {
          name: 'groupName',
          as: 'text',
          title: t('RequestMoney.GroupName'),
          maxLength: 50,
          check: [required(t('RequestMoney.NameTheGroup'))],
          required: t('RequestMoney.EnterGroupName'),
        },
        ...amountAsked<TransferRequestForm>(),
      ],
    },
    {
      name: 'RequestRepetition',
      asked({ startDate, expiryDate }) {
        const today = dayText(jordanNow())
        const last = dayText(jordanNow().add(100, 'year'))
        return [
          {
            name: 'amountTypeRec',
            as: 'choice',
            title: '',
            options: [
              { value: 'OneTime', text: t('RequestMoney.Onetime') },
              { value: 'Recurring', text: t('RequestMoney.Frequent') },
            ],
          },
          {
            name: 'expiryDate',
            as: 'date',
            title: t('RequestMoney.ExpiryDate'),
            minimum: startDate || today,
            maximum: last,
            isVisible: isOnce,
            required: t('RequestMoney.EnterExpiryDate'),
          },
          {
            name: 'limitation',
            as: 'pick',
            title: t('RequestMoney.Limitation'),
            placeholder: t('RequestMoney.Limitation'),
            rows: frequencies(),
            show: 'text',
            keeps: 'value',
            isVisible: isRepeated,
            required: t('RequestMoney.EnterLimitation'),
          },
          {
            name: 'timeOfRec',
            as: 'pick',
            title: t('RequestMoney.NumberOfRecurrences'),
            placeholder: t('RequestMoney.NumberOfRecurrences'),
            listTitle: t('RequestMoney.timeOfRecOptions'),
            rows: times,
            show: 'Txt',
            keeps: 'Txt',
            isVisible: isRepeated,
            required: t('RequestMoney.EnterRecurrences'),
          },
          {
            name: 'startDate',
            as: 'date',
            title: t('RequestMoney.Start'),
            minimum: today,
            maximum: expiryDate || last,
            isVisible: isRepeated,
            required: t('RequestMoney.EnterStartDate'),
          },
        ]
      },
    },
    { name: 'GroupSummary' },
  ],
})
