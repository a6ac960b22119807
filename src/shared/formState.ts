import { t } from '../i18n'
import { isOneKeyMore } from '../utils/inputRules'
import { readPath, writePath, type At, type Path } from '../utils/paths'
import type { Rule } from '../utils/rules'

/** New values for some fields, by their names. */
export type Changes<Values> = { [Name in Path<Values>]?: At<Values, Name> }

export type FieldRecord<Value, Values> = {
  /** Checked in order; the first error is shown. */
  rules?: Rule<Value, Values>[]
  /** Replaces `rules` while the field is being filled in. */
  check?: Rule<Value, Values>[]
  /** Transforms the value that was typed or picked. */
  filter?: (value: Value, before: Value) => Value
  /**
   * The longest text. A full field ignores another key, while a longer text that was pasted is reported:
   * a number that is cut may belong to somebody else.
   */
  maxLength?: number | ((value: Value) => number)
  /** Whether the field is shown. Hidden fields are not validated. */
  isVisible?: (values: Values) => boolean
  /** Whether the holder can change the field. Read-only fields are not validated. */
  isEditable?: (values: Values) => boolean
  /** Further values to set when this field changes. */
  also?: (value: Value, values: Values) => Changes<Values>
  /** Other fields to validate when this one changes. */
  tests?: Path<Values>[]
}

/** The definitions of a form's fields by name, in the order of the page. */
export type FieldRecords<Values> = {
  [Name in Path<Values>]?: FieldRecord<At<Values, Name>, Values>
}

/** Why a field's error shows: it was filled in, the form was submitted, or the server refused it. */
type Mark = 'changed' | 'submitted' | { refusal: string }
type Marks = Record<string, Mark | undefined>

export type Form<Values> = {
  values: Values
  /** The values that the holder found there, such as a stored name. Only what differs from them was typed. */
  given?: Values
  marks: Marks
}

type AnyRecord<Values> = FieldRecord<unknown, Values> | undefined
const recordOf = <Values>(fields: FieldRecords<Values>, name: string) =>
  (fields as Record<string, AnyRecord<Values>>)[name]

export const isVisible = <Values>(fields: FieldRecords<Values>, values: Values, name: string) =>
  recordOf(fields, name)?.isVisible?.(values) ?? true

/** The longest text of a field, if its value is longer. */
function exceeded<Values>({ maxLength = Infinity }: AnyRecord<Values> = {}, value: unknown) {
  if (typeof value !== 'string') return
  const longest = typeof maxLength === 'number' ? maxLength : maxLength(value)
  return value.length > longest ? longest : undefined
}

/** A field's error, even if it is not shown yet. */
function findError<Values extends object>(
  fields: FieldRecords<Values>,
  { values, given = {} as Values }: Omit<Form<Values>, 'marks'>,
  name: string,
  isFinal = true,
) {
  const record = recordOf(fields, name)
  const { rules = [], check = rules, isEditable } = record ?? {}
  if (!isVisible(fields, values, name) || isEditable?.(values) === false) return ''
  const value = readPath(values, name)
  const isGiven = !!value && value === readPath(given, name)
  for (const rule of isFinal ? rules : check) {
    const error = rule(value, values, isGiven)
    if (error) return error
  }
  const most = isGiven ? undefined : exceeded(record, value)
  return most === undefined ? '' : t('General.Errors.TooLong', { most })
}

/** The name of the first invalid field. */
export const findWrong = <Values extends object>(
  fields: FieldRecords<Values>,
  values: Values,
  given?: Values,
) => Object.keys(fields).find((name) => findError(fields, { values, given }, name))

/** The error that shows under a field. */
export function errorOf<Values extends object>(
  fields: FieldRecords<Values>,
  form: Form<Values>,
  name: string,
) {
  const mark = form.marks[name]
  if (typeof mark === 'object') return mark.refusal
  return mark ? findError(fields, form, name, mark === 'submitted') : ''
}

/** Sets values that the holder did not enter, and clears their errors. */
export function setValues<Values extends object>(form: Form<Values>, changes: Changes<Values>) {
  const entries = Object.entries(changes)
  const untouched = Object.fromEntries(entries.map(([name]) => [name, undefined]))
  const changed = (all: Values) =>
    entries.reduce((next, [name, value]) => writePath(next, name, value), all)
  return {
    values: changed(form.values),
    given: form.given && changed(form.given),
    marks: { ...form.marks, ...untouched },
  }
}

/** The form after the holder has changed a field. */
export function changeField<Values extends object>(
  fields: FieldRecords<Values>,
  form: Form<Values>,
  name: string,
  entered: unknown,
): Form<Values> {
  const record = recordOf(fields, name)
  const { filter, also, tests = [] } = record ?? {}
  const before = readPath(form.values, name)
  const value = filter ? filter(entered, before) : entered
  if (exceeded(record, value) !== undefined && isOneKeyMore(String(value), String(before)))
    return form
  const changes = { [name]: value, ...also?.(value, form.values) } as Changes<Values>
  const { values, marks } = setValues(form, changes)
  const tested = Object.fromEntries([name, ...tests].map((other) => [other, 'changed' as const]))
  return { ...form, values, marks: { ...marks, ...tested } }
}

export const markAll = (fields: object): Marks =>
  Object.fromEntries(Object.keys(fields).map((name) => [name, 'submitted']))
