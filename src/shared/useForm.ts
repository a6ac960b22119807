import { useEffect, useRef, useState } from 'react'
import { Keyboard, Platform } from 'react-native'
import { focus } from '../platform/focus'
import { readPath, type At, type Path } from '../utils/paths'
import {
  changeField,
  errorOf,
  findWrong,
  isVisible,
  markAll,
  setValues,
  type Changes,
  type FieldRecords,
  type Form,
} from './formState'
import type { Draft } from './useDraft'

type Options<Values> = {
  fields?: FieldRecords<NoInfer<Values>>
  /** Called with the values once all rules pass. */
  onSubmit?: (values: NoInfer<Values>) => void
} & (
  | {
      /** The values at the start. A text that the holder leaves as it was may have any letters and length. */
      initial: Values
      /** For values that the component keeps itself: the values and their setter. */
      held?: readonly [Values, (values: Values) => void]
      draft?: undefined
    }
  /** For values that outlive the page. */
  | { draft: Draft<Values>; initial?: undefined; held?: undefined }
)

/** A focusable control. */
type Target = { focus: () => void; blur?: () => void }

/**
 * The values of a form and their errors. `form.field` returns all props that a field needs:
 *
 *     const form = useForm({
 *       initial: { amount: '', note: '' },
 *       fields: { amount: { rules: [payable(balance)] } },
 *       onSubmit: ({ amount }) => navigate(…),
 *     })
 *     <AmountField {...form.field('amount')} />
 *     <VQButton type="solid" title={t('General.Next')} onPress={form.submit} />
 *
 * Nested fields have names such as "address.city".
 */
export function useForm<Values extends object>({
  draft,
  initial = draft!.begun,
  held,
  fields = {},
  onSubmit,
}: Options<Values>) {
  const unmarked: Form<Values> = { values: initial, given: initial, marks: {} }
  const [own, setOwn] = useState(unmarked)
  // The draft was restarted, for example because its form was sent.
  if (draft && own.given !== initial) setOwn(unmarked)
  const values = draft?.values ?? held?.[0] ?? own.values
  const putValues = draft?.change ?? held?.[1]
  const readNow = draft?.now
  const form = { ...own, values }

  // Several changes may arrive before the next render, so the latest values are kept in a ref.
  const latest = useRef(form)
  useEffect(() => {
    latest.current = form
  })
  const now = () => (readNow ? { ...latest.current, values: readNow() } : latest.current)
  const keep = (next: Form<Values>) => {
    latest.current = next
    setOwn(next)
  }
  const put = (next: Form<Values>) => {
    putValues?.(next.values)
    const values = readNow?.() ?? next.values
    // Fields that this change emptied are not marked wrong.
    const isOwn = ([name]: [string, unknown]) =>
      readPath(values, name) === readPath(next.values, name)
    const marks = Object.fromEntries(Object.entries(next.marks).filter(isOwn))
    keep({ ...next, values, marks })
  }

  const targets = useRef(new Map<string, Target>())
  const [wanted, setWanted] = useState<{ name: string }>()
  // The focus moves after the errors are rendered, so that screen readers read them with the field.
  useEffect(() => {
    const target = wanted && targets.current.get(wanted.name)
    if (target) focus.give(target)
  }, [wanted])

  const submit = () => {
    const { values: all, given } = now()
    const wrong = findWrong(fields, all, given)
    keep({ values: all, given, marks: markAll(fields) })
    if (wrong) return setWanted({ name: wrong })
    // In the browser the field keeps the focus, which returns to it when the loading overlay closes.
    if (Platform.OS !== 'web') Keyboard.dismiss()
    onSubmit?.(all)
  }

  /** Focuses the next invalid field, or submits the form if there is none. */
  const enter = (name: string) => {
    const { values: all, given, marks: shown } = now()
    const next = findWrong(fields, all, given)
    if (next && next !== name && !shown[next]) setWanted({ name: next })
    else {
      submit()
      if (!next && focus.opensKeyboard()) setTimeout(() => targets.current.get(name)?.blur?.())
    }
  }

  return {
    values,
    submit,
    focus: (name: Path<Values>) => setWanted({ name }),
    /** Sets values that the holder did not enter, and clears their errors. */
    set: (changes: Changes<Values>) => put(setValues(now(), changes)),
    /** Whether all rules pass, even if errors are not shown yet. */
    isComplete: !findWrong(fields, values, form.given),
    isVisible: (name: Path<Values>) => isVisible(fields, values, name),
    /** Shows an error from outside of the rules, such as the server's, until the field changes. */
    refuse(name: Path<Values>, refusal: string) {
      put({ ...now(), marks: { ...now().marks, [name]: { refusal } } })
      setWanted({ name })
    },
    field<Name extends Path<Values>>(name: Name) {
      type Value = At<Values, Name>
      const error = errorOf(fields, form, name)
      return {
        value: readPath(values, name) as Value,
        /** `isTyped` is false for a value that the holder did not enter: its error is cleared, as by `set`. */
        onChange: (value: Value, isTyped = true) =>
          put(
            isTyped
              ? changeField(fields, now(), name, value)
              : setValues(now(), { [name]: value as unknown } as Changes<Values>),
          ),
        error,
        description: error,
        ref: (target: Target | null) => {
          if (target) targets.current.set(name, target)
          return () => void targets.current.delete(name)
        },
        onSubmitEditing: () => enter(name),
        // The form moves the focus itself.
        blurOnSubmit: false,
      }
    },
  }
}
