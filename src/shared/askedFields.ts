import type { At, Path } from '../utils/paths'
import { required, when, type Rule } from '../utils/rules'
import type { FieldRecord, FieldRecords } from './formState'

/** How an answer is given. */
export type Control =
  | {
      as: 'text'
      keyboardType?: 'number-pad' | 'decimal-pad' | 'email-address'
      maxLength?: number
    }
  /** One row of a list, whose member `show` is its text. */
  | { as: 'pick'; rows: readonly object[]; show: string }
  /** One of a few answers, all of them in sight. */
  | { as: 'choice'; options: readonly { value: string | number | boolean; text: string }[] }
  /** "DD/MM/YYYY" */
  | { as: 'date'; minimum?: string; maximum?: string }

export type Asked = Control & {
  title: string
  placeholder?: string
  /** What a holder reads who leaves it empty. Without it the field may stay so. */
  required?: string
}

/**
 * One thing that a form asks. A form whose fields come from the server, or are many, is a list of these:
 *
 *     const asked: AskedField<Values>[] = [
 *       { name: 'job', as: 'text', title: t('…'), required: t('…'), isRequired: ({ works }) => works },
 *     ]
 *     const form = useForm({ initial, fields: recordsOf(asked), onSubmit })
 *     <FormFields asked={asked} form={form} />
 */
export type AskedField<Values> = {
  [Name in Path<Values>]: { name: Name } & Asked &
    FieldRecord<At<Values, Name>, Values> & {
      /** Whether it must be answered, where that depends on other answers. */
      isRequired?: (values: Values) => boolean
    }
}[Path<Values>]

/** What `useForm` has to know of them. */
export const recordsOf = <Values extends object>(asked: readonly AskedField<Values>[]) =>
  Object.fromEntries(
    asked.map((field) => {
      const { required: message, isRequired = () => true, rules = [] } = field
      const first: Rule<never, Values>[] = message ? [when(isRequired, required(message))] : []
      return [field.name, { ...field, rules: [...first, ...rules] }]
    }),
  ) as unknown as FieldRecords<Values>
