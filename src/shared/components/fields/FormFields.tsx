import { Fragment, type ReactElement } from 'react'
import type { Path } from '../../../utils/paths'
import type { Asked, AskedField, Control } from '../../askedFields'
import type { useForm } from '../../useForm'
import { ChoiceField } from './ChoiceField'
import { DateField } from './DateField'
import { PickField } from './PickField'
import { VQTextField } from './VQTextField'

/** What `form.field` gives. The list of fields says what its value is. */
type Field = Omit<ReturnType<ReturnType<typeof useForm<{ name: string }>>['field']>, 'value'> & {
  value: never
}

/** How each kind of control is drawn. */
export type Look = {
  [As in Control['as']]: (asked: Extract<Asked, { as: As }>, field: Field) => ReactElement
}

const classicLook: Look = {
  text: ({ title, placeholder, keyboardType, maxLength }, field) => (
    <VQTextField
      type="input"
      isFocus
      {...{ title, placeholder, keyboardType, maxLength }}
      {...field}
    />
  ),
  pick: ({ title, placeholder, rows, show }, field) => (
    <PickField
      {...{ title, placeholder, rows }}
      listTitle={title}
      show={show as never}
      {...field}
      onChange={field.onChange as never}
    />
  ),
  choice: ({ title, options }, field) => (
    <ChoiceField title={title} isRow={options.length < 3} options={options as never} {...field} />
  ),
  date: ({ title, placeholder, minimum, maximum }, field) => (
    <DateField {...{ title, placeholder, minimum, maximum }} {...field} />
  ),
}

type Props<Values extends object> = {
  asked: readonly AskedField<Values>[]
  form: Pick<ReturnType<typeof useForm<Values>>, 'field' | 'isVisible'>
  look?: Look
}

/** The fields of a form that is written down as a list, as far as they show. */
export const FormFields = <Values extends object>({
  asked,
  form,
  look = classicLook,
}: Props<Values>) => (
  <>
    {asked
      .filter(({ name }) => form.isVisible(name))
      .map((one) => {
        const name: Path<Values> = one.name
        const draw = look[one.as] as (asked: Asked, field: Field) => ReactElement
        return <Fragment key={name}>{draw(one, form.field(name) as unknown as Field)}</Fragment>
      })}
  </>
)
