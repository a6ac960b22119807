import { t } from '../i18n'
import type { Choices, Fetched } from './useAnswer'
import type { At, Path } from '../utils/paths'
import { requiredOnSubmit, required, when, type Rule } from '../utils/rules'
import type { FieldRecord, FieldRecords } from './formState'

/** The kinds of controls. `FormFields` draws them. */
export type Control =
  | {
      as: 'text'
      keyboardType?: 'number-pad' | 'decimal-pad' | 'email-address'
      multiline?: boolean
    }
  /** Dinars, as a text that `toFils` reads. */
  | { as: 'amount'; integerDigits?: number; decimals?: number }
  /** A mobile number, typed or taken from the contacts. */
  | { as: 'phone' }
  /**
   * One row of a list, which is local or comes from the server. `show` names the property with the row's
   * text. With `keeps` the form stores only the property of that name, such as a code, and the text follows
   * the language. `offers` filters the rows.
   */
  | {
      as: 'pick'
      rows: Choices<object> | Fetched<object[]>
      show: string
      keeps?: string
      offers?: (row: never) => boolean
      /** The title of the list. Defaults to the placeholder, then to the field's title. */
      listTitle?: string
    }
  /** Radio buttons. `yesOrNo` returns two options. */
  | {
      as: 'choice'
      options: readonly { value: string | number | boolean; text: string; description?: string }[]
    }
  /** "DD/MM/YYYY"; the picker opens on `first` while the field is empty. */
  | { as: 'date'; minimum?: string; maximum?: string; first?: string }
  /** A `PickedFile`: a picture, or with `file` a PDF too. */
  | { as: 'photo' | 'file' }
  /** A check box, whose title may open the terms that it names. */
  | { as: 'tick'; onTitlePress?: () => void }

export type Asked = Control & {
  title: string
  placeholder?: string
  /** The error for an empty field. Without it the field is optional. */
  required?: string
}

/** A field that the page draws itself, such as a map or a grid of pictures. */
type OwnAsked = { as: 'own'; title?: string; placeholder?: string; required?: string }

/**
 * One field of a form. A form with many fields, or with fields from the server, is a list of these:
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
      /** Whether the field is required, if that depends on other answers. */
      isRequired?: (values: Values) => boolean
      /** In a draft: a change of one of these fields clears this one. */
      dependsOn?: readonly Path<Values>[]
    }
}[Path<Values>]

/** The options of a yes-or-no question, with the form's value for each. */
export const yesOrNo = <Value extends string | number | boolean>(yes: Value, no: Value) => [
  { value: yes, text: t('NewRegistration.Yes') },
  { value: no, text: t('NewRegistration.No') },
]

/** Converts the list to the field definitions of `useForm`. */
export const recordsOf = <Values extends object>(asked: readonly AskedField<Values>[]) =>
  Object.fromEntries(
    asked.map((field) => {
      const { required: message, isRequired = () => true } = field
      const own = (field.rules ?? []) as Rule<never, Values>[]
      const first = message ? [when(isRequired, required(message))] : []
      // An emptied number is marked wrong only when the form is submitted.
      const given =
        field.as === 'phone'
          ? requiredOnSubmit('', ...(own as Rule<string, Values>[])).check
          : undefined
      const check = field.check ?? given
      return [field.name, { ...field, rules: [...first, ...own], check }]
    }),
  ) as unknown as FieldRecords<Values>
