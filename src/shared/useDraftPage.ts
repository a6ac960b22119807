import { NavigationContext } from '@react-navigation/core'
import { useContext } from 'react'
import { recordsOf, type AskedField } from './askedFields'
import { settle, wayOf, type DraftPages } from './draftPages'
import type { FieldRecord, FieldRecords } from './formState'
import { useDraft, type Draft } from './useDraft'
import { useForm } from './useForm'

type Options<Values, Name> = {
  /** In place of the table's, for fields that the server names. */
  asked?: readonly AskedField<Values>[]
  /** What the page does before it leads on, such as a question to the server; `next` leads on. */
  onSubmit?: (answers: Values, next: () => void) => void
  /** Opens a page, where that is no screen of its own. */
  open?: (page: Name) => void
}

/**
 * One page of a flow that `draftPages` describes. It writes to the draft while the holder types, and
 * `submit` leads to the page that the answers ask for next.
 *
 *     const page = useDraftPage(remittance, 'RecipientDetails')
 *     <FormFields asked={page.asked} form={page} />
 *     <VQButton type="solid" title={t('General.Next')} onPress={page.submit} />
 */
export function useDraftPage<Values extends object, Name extends string>(
  table: DraftPages<Values, Name>,
  name: NoInfer<Name>,
  { asked: own, onSubmit = (_, next) => next(), open }: Options<Values, Name> = {},
) {
  const screen = useContext(NavigationContext)
  const held = useDraft(table.draft)
  const draft: Draft<Values> = {
    ...held,
    change: (changes) =>
      held.change((now) => {
        const given = typeof changes === 'function' ? changes(now) : changes
        return settle(table, now, { ...now, ...given })
      }),
  }
  const way = wayOf(table, draft.values)
  const listed = table.pages.find((page) => page.name === name)?.asked?.(way.answers) ?? []
  const asked = own ?? listed

  const next = () => {
    const { names } = wayOf(table, draft.now())
    const following = names[names.indexOf(name) + 1]
    if (!following) return
    if (open) open(following)
    else screen?.navigate(following as never)
  }
  const fields = recordsOf(asked) as Record<string, FieldRecord<never, Values>>
  // A field that an answer has hidden hides in its turn what its own answer showed.
  if (!own)
    for (const [field, record] of Object.entries(fields))
      record.isVisible = (values) =>
        (values === draft.values ? way : wayOf(table, values)).asked.has(field)
  const form = useForm<Values>({
    held: [draft.values, draft.change, draft.now],
    fields: fields as FieldRecords<Values>,
    onSubmit: (values) => onSubmit(wayOf(table, values).answers, next),
  })
  const { names, answers } = way
  return {
    ...form,
    asked,
    answers,
    change: draft.change,
    next,
    /** "Step 3 of 7" */
    step: names.indexOf(name) + 1,
    steps: names.length,
    /** The page before this one on the way. */
    before: names[names.indexOf(name) - 1],
  }
}
