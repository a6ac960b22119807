import { useEffect, useRef, useState } from 'react'
import { AccessibilityInfo, Keyboard, Platform } from 'react-native'
import { readPath, writePath, type At, type Path } from '../utils/paths'
import type { Rule } from '../utils/rules'

/** New values for some fields, by their names. */
type Changes<Values> = { [Name in Path<Values>]?: At<Values, Name> }

type FieldRecord<Value, Values> = {
  /** In their order; the first that finds something says what is wrong. */
  rules?: Rule<Value, Values>[]
  /** Taken in place of `rules` while the field is being filled in. */
  check?: Rule<Value, Values>[]
  /** What becomes of the value that was typed or picked. */
  filter?: (value: Value) => Value
  /** A field that does not show is never wrong. */
  isVisible?: (values: Values) => boolean
  /** What else a change of this field writes. */
  also?: (value: Value, values: Values) => Changes<Values>
}

/** What a form knows of its fields, by their names and in the order of the page. */
export type FieldRecords<Values> = {
  [Name in Path<Values>]?: FieldRecord<At<Values, Name>, Values>
}

type Options<Values> = {
  fields?: FieldRecords<NoInfer<Values>>
  /** Receives values that no rule objects to. */
  onSubmit?: (values: NoInfer<Values>) => void
} & (
  | { initial: Values; held?: undefined }
  /** For values that live elsewhere, such as those of a flow with several pages. */
  | { held: readonly [Values, (values: Values) => void]; initial?: undefined }
)

/** Why a field's error shows: it was filled in, the form was submitted, or somebody refused it. */
type Mark = 'changed' | 'submitted' | { refusal: string }

/** A control that can take the focus. */
type Target = { focus: () => void }

/**
 * The values of a form and what is wrong with them. Its fields take all they need in one spread:
 *
 *     const form = useForm({
 *       initial: { amount: '', note: '' },
 *       fields: { amount: { rules: [payable(balance)] } },
 *       onSubmit: ({ amount }) => navigate(…),
 *     })
 *     <AmountField {...form.field('amount')} />
 *     <VQButton type="solid" title={t('General.Next')} onPress={form.submit} />
 *
 * The fields of a group have names such as "address.city".
 */
export function useForm<Values extends object>({
  initial,
  held,
  fields = {},
  onSubmit,
}: Options<Values>) {
  const [own, setOwn] = useState(initial)
  const [values, setValues] = held ?? [own!, setOwn]
  const [marks, setMarks] = useState<Record<string, Mark | undefined>>({})

  // A picker may answer, or a second change come, before the form is drawn again.
  const latest = useRef(values)
  useEffect(() => {
    latest.current = values
  })
  const put = (next: Values) => {
    latest.current = next
    setValues(next)
  }

  const targets = useRef(new Map<string, Target>())
  const [wanted, setWanted] = useState<{ name: string }>()
  // Once the errors are drawn, so that readers hear them with the field.
  useEffect(() => {
    const target = wanted && targets.current.get(wanted.name)
    if (target) giveFocus(target)
  }, [wanted])

  const records = fields as Record<string, FieldRecord<unknown, Values> | undefined>
  const names = Object.keys(records)
  const isVisible = (name: string, all = values) => records[name]?.isVisible?.(all) ?? true

  const findError = (name: string, all: Values, isFinal: boolean) => {
    const { rules = [], check = rules } = records[name] ?? {}
    if (!isVisible(name, all)) return ''
    for (const rule of isFinal ? rules : check) {
      const error = rule(readPath(all, name), all)
      if (error) return error
    }
    return ''
  }
  const errorOf = (name: string) => {
    const mark = marks[name]
    if (typeof mark === 'object') return mark.refusal
    return mark ? findError(name, values, mark === 'submitted') : ''
  }

  /** Writes values that the holder did not enter; their errors go. */
  const set = (changes: Changes<Values>) => {
    const entries = Object.entries(changes)
    put(entries.reduce((next, [name, value]) => writePath(next, name, value), latest.current))
    setMarks((before) => ({
      ...before,
      ...Object.fromEntries(entries.map(([name]) => [name, undefined])),
    }))
  }

  const change = (name: string, given: unknown) => {
    const { filter, also } = records[name] ?? {}
    const value = filter ? filter(given) : given
    set({ [name]: value, ...also?.(value, latest.current) } as Changes<Values>)
    setMarks((before) => ({ ...before, [name]: 'changed' }))
  }

  const submit = () => {
    const all = latest.current
    const wrong = names.find((name) => findError(name, all, true))
    setMarks(Object.fromEntries(names.map((name) => [name, 'submitted'])))
    if (wrong) return setWanted({ name: wrong })
    Keyboard.dismiss()
    onSubmit?.(all)
  }

  /** Leads to the next field that still needs something, and submits when there is none. */
  const enter = (name: string) => {
    const next = names.find((other) => findError(other, latest.current, true))
    if (next && next !== name && !marks[next]) setWanted({ name: next })
    else submit()
  }

  return {
    values,
    set,
    submit,
    /** No rule objects to the values, whether that shows already or not. */
    isComplete: !names.some((name) => findError(name, values, true)),
    isVisible: (name: Path<Values>) => isVisible(name),
    /** Shows an objection that came from elsewhere, until the field changes. */
    refuse(name: Path<Values>, refusal: string) {
      setMarks((before) => ({ ...before, [name]: { refusal } }))
      setWanted({ name })
    },
    field<Name extends Path<Values>>(name: Name) {
      type Value = At<Values, Name>
      const error = errorOf(name)
      return {
        name,
        value: readPath(values, name) as Value,
        // The classic fields name themselves first.
        onChange: ((...given: [unknown, unknown?]) =>
          change(name, given.length > 1 && given[0] === name ? given[1] : given[0])) as {
          (value: Value): void
          (name: string, value: Value): void
        },
        error,
        description: error,
        ref: (target: Target | null) => {
          if (target) targets.current.set(name, target)
          return () => void targets.current.delete(name)
        },
        onSubmitEditing: () => enter(name),
        // The form decides where the focus goes.
        blurOnSubmit: false,
      }
    },
  }
}

/** On a phone only text fields take the focus; readers are led to the others. */
function giveFocus(target: Target) {
  if (Platform.OS === 'web' || 'isFocused' in target) target.focus()
  else AccessibilityInfo.sendAccessibilityEvent(target as never, 'focus')
}
