import { t } from '../i18n'
import type { Choices, Fetched } from './useAnswer'
import type { At, Path } from '../utils/paths'
import { requiredOnSubmit, required, when, type Rule } from '../utils/rules'
import type { FieldRecord, FieldRecords } from './formState'

/** How an answer is given. `FormFields` draws each in one place. */
export type Control =
  | {
      as: 'text'
      keyboardType?: 'number-pad' | 'decimal-pad' | 'email-address'
      maxLength?: number
    }
  /** Dinars, as a text that `toFils` reads. */
  | { as: 'amount'; integerDigits?: number; decimals?: number }
  /** A mobile number, typed or taken from the contacts. */
  | { as: 'phone' }
  /**
   * One row of a list, or of one that the server has. Its member `show` is its text. With `keeps` the form
   * holds that member alone, such as a code, and the text follows the language. `offers` leaves rows out.
   */
  | {
      as: 'pick'
      rows: Choices<object> | Fetched<object[]>
      show: string
      keeps?: string
      offers?: (row: never) => boolean
      /** Heads the list. Without it the placeholder does, or the title. */
      listTitle?: string
    }
  /** One of a few answers, all of them in sight. `yesOrNo` gives two. */
  | {
      as: 'choice'
      options: readonly { value: string | number | boolean; text: string; description?: string }[]
    }
  /** "DD/MM/YYYY"; `first` is marked while no day is chosen. */
  | { as: 'date'; minimum?: string; maximum?: string; first?: string }
  /** A `PickedFile`: a picture, or with `file` a PDF too. */
  | { as: 'photo' | 'file' }
  /** A box to tick, whose title may lead to the terms that it names. */
  | { as: 'tick'; onTitlePress?: () => void }

export type Asked = Control & {
  title: string
  placeholder?: string
  /** What a holder reads who leaves it empty. Without it the field may stay so. */
  required?: string
}

/** An answer that the page asks in a way of its own, such as a map or a grid of pictures. */
type OwnAsked = { as: 'own'; title?: string; placeholder?: string; required?: string }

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
  [Name in Path<Values>]: { name: Name } & (Asked | OwnAsked) &
    FieldRecord<At<Values, Name>, Values> & {
      /** Whether it must be answered, where that depends on other answers. */
      isRequired?: (values: Values) => boolean
      /** A field that only shows its value is never wrong. */
      isEditable?: (values: Values) => boolean
      /** In a draft: another answer to one of these empties it. */
      hangsOn?: readonly Path<Values>[]
    }
}[Path<Values>]

/** The two options of a question, with what the form keeps for each. */
export const yesOrNo = <Value extends string | number | boolean>(yes: Value, no: Value) => [
  { value: yes, text: t('NewRegistration.Yes') },
  { value: no, text: t('NewRegistration.No') },
]

/** What `useForm` has to know of them. */
export const recordsOf = <Values extends object>(asked: readonly AskedField<Values>[]) =>
  Object.fromEntries(
    asked.map((field) => {
      const { required: message, isRequired = () => true, isEditable = () => true } = field
      const own = (field.rules ?? []) as Rule<never, Values>[]
      const first = message ? [when(isRequired, required(message))] : []
      // A number that is emptied is no mistake until the form is submitted.
      const given =
        field.as === 'phone'
          ? requiredOnSubmit('', ...(own as Rule<string, Values>[])).check
          : undefined
      const check = (field.check ?? given) as typeof own | undefined
      const onlyEditable = (rule: Rule<never, Values>) => when(isEditable, rule)
      const rules = [...first, ...own].map(onlyEditable)
      return [field.name, { ...field, rules, check: check?.map(onlyEditable) }]
    }),
  ) as unknown as FieldRecords<Values>
