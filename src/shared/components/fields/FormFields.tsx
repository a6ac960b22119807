import { NavigationContext } from '@react-navigation/core'
import { Fragment, useContext, type ComponentProps, type ReactElement, type ReactNode } from 'react'
import type { PickedFile } from '../../../platform/picker/types'
import { flagOf } from '../../../utils/flags'
import type { Path } from '../../../utils/paths'
import type { Asked, AskedField, Control } from '../../askedFields'
import type { useForm } from '../../useForm'
import { answerOf, mapAnswered, useAnswer, type Choices, type Fetched } from '../../useAnswer'
import { CheckBox } from '../choices/CheckBox'
import { AppText } from '../content/AppText'
import { AmountField } from './AmountField'
import { ChoiceField } from './ChoiceField'
import { DateField } from './DateField'
import { FileField } from './FileField'
import { MobileNumberInput } from './MobileNumberInput'
import { PickField } from './PickField'
import { VQTextField } from './VQTextField'

/** What each kind of control reads and writes. */
type ValueOf = {
  text: string
  amount: string
  phone: string
  pick: object | null
  choice: string | number | boolean
  date: string
  photo: PickedFile | null
  file: PickedFile | null
  tick: boolean
}

/** What `form.field` returns for a value of this type. */
type Field<Value> = Omit<
  ReturnType<ReturnType<typeof useForm<{ name: string }>>['field']>,
  'value' | 'onChange'
> & {
  value: Value
  onChange: (value: Value) => void
  editable: boolean
}

type Controls = {
  [As in Control['as']]: (
    asked: Drawn<Extract<Asked, { as: As }>>,
    field: Field<ValueOf[As]>,
  ) => ReactElement
}
type Drawn<One> = One extends { as: 'pick' } ? One & { rows: Choices<object> } : One

const file: Controls['photo' | 'file'] = ({ as, title, placeholder }, field) => (
  <FileField {...{ title, placeholder }} hasDocuments={as === 'file'} {...field} />
)

/** How each kind of control is drawn. */
const controls: Controls = {
  text: ({ title, placeholder, keyboardType, multiline }, field) => (
    <VQTextField {...{ title, placeholder, keyboardType, multiline }} {...field} />
  ),
  amount: ({ title, placeholder, integerDigits, decimals }, field) => (
    <AmountField {...{ title, placeholder, integerDigits, decimals }} {...field} />
  ),
  phone: ({ title, placeholder = '07XXXXXXXX' }, field) => (
    <Phone textTitle={title} placeholder={placeholder} {...field} />
  ),
  pick: ({ title, placeholder, rows, show, listTitle = placeholder || title }, field) => (
    <PickField
      {...{ title, placeholder, rows, listTitle }}
      show={show as never}
      image={flag}
      {...field}
    />
  ),
  choice: ({ title, options }, field) => (
    <ChoiceField
      title={title}
      isRow={options.length < 3 && !options.some(({ description }) => description)}
      options={options}
      {...field}
    />
  ),
  date: ({ title, placeholder, minimum, maximum, first }, field) => (
    <DateField {...{ title, placeholder, minimum, maximum, first }} {...field} />
  ),
  photo: file,
  file,
  tick: ({ title, onTitlePress }, field) => (
    <CheckBox
      {...{ title, onTitlePress }}
      {...field}
      // Aligns the box with the first line of a long text.
      containerStyle={{ alignItems: 'flex-start' }}
    />
  ),
}

/** Rows of countries have a two-letter code in `flag`. */
const flag = (row: { flag?: string }) =>
  !!row.flag && (
    <AppText size="title" aria-hidden>
      {flagOf(row.flag)}
    </AppText>
  )

const Phone = (props: Omit<ComponentProps<typeof MobileNumberInput>, 'navigation'>) => (
  <MobileNumberInput isNumber navigation={useContext(NavigationContext) as never} {...props} />
)

type AskingProps = { rows: Fetched<object[]>; draw: (rows: Choices<object>) => ReactElement }

/** Loads the rows of a picker from the server. */
const Asking = ({ rows, draw }: AskingProps) => draw(useAnswer(rows))

/** Lets a picker of whole rows fill a field that holds one member of the row. */
function keepingOf(field: Field<unknown>, member: string, rows: Choices<object>) {
  const keptOf = (row: unknown) => (row as Record<string, unknown>)[member]
  const value = answerOf(rows).data?.find((row) => keptOf(row) === field.value)
  return { ...field, value, onChange: (row: unknown) => field.onChange(keptOf(row)) }
}

type Props<Values extends object> = {
  asked: readonly AskedField<Values>[]
  form: Pick<ReturnType<typeof useForm<Values>>, 'field' | 'isVisible' | 'values'>
  /** The elements for fields with `as: 'own'`, which the page draws itself. */
  own?: { [Name in Path<Values>]?: ReactNode }
}

/** Draws the visible fields of a form that is defined as a list. */
export const FormFields = <Values extends object>({ asked, form, own }: Props<Values>) => (
  <>
    {asked.map((one) => {
      const name: Path<Values> = one.name
      if (!form.isVisible(name)) return
      if (one.as === 'own') return <Fragment key={name}>{own?.[name]}</Fragment>
      const draw = controls[one.as] as (asked: Asked, field: Field<unknown>) => ReactElement
      const editable = one.isEditable?.(form.values) ?? true
      const field = { ...form.field(name), editable } as Field<unknown>
      if (one.as !== 'pick') return <Fragment key={name}>{draw(one, field)}</Fragment>
      const { rows: given, keeps, offers } = one
      const pick = (all: Choices<object>) => {
        const rows = offers
          ? mapAnswered(answerOf(all), (list) => list.filter(offers as () => boolean))
          : all
        return draw({ ...one, rows }, keeps ? keepingOf(field, keeps, rows) : field)
      }
      if (typeof given === 'function')
        return <Asking key={name + (given.key ?? '')} rows={given} draw={pick} />
      return <Fragment key={name}>{pick(given)}</Fragment>
    })}
  </>
)
