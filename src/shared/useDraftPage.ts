import { NavigationContext } from '@react-navigation/core'
import { useContext } from 'react'
import { recordsOf, type AskedField } from './askedFields'
import { settle, wayOf, type DraftPages } from './draftPages'
import { useDraft, type Draft } from './useDraft'
import { useForm } from './useForm'

type Options<Values, Name> = {
  /** Fields to use instead of the table's, for pages whose fields the server defines. */
  asked?: readonly AskedField<Values>[]
  /** Called before the next page opens, for example to send a request. `next` opens that page. */
  onSubmit?: (answers: Values, next: () => void) => void
  /** Opens a page, for flows whose pages are not screens. By default the screen of that name is opened. */
  open?: (page: Name) => void
}

/**
 * The state of one page of a flow that `draftPages` defines. Whatever the holder types is written to the draft
 * at once. `submit` validates the page, and opens the next page that these answers need.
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
  const { way, answers } = wayOf(table, draft.values)
  const index = way.findIndex((page) => page.name === name)
  const asked = own ?? way[index]?.asked ?? []

  const next = () => {
    const pages = wayOf(table, draft.now()).way
    const following = pages[pages.findIndex((page) => page.name === name) + 1]?.name
    if (!following) return
    if (open) open(following)
    else screen?.navigate(following as never)
  }
  const fields = recordsOf(asked)
  if (table.checksOnSubmit)
    for (const field of Object.values<{ check?: unknown[] } | undefined>(fields))
      field!.check ??= []
  const form = useForm<Values>({
    draft,
    fields,
    onSubmit: (values) => onSubmit(wayOf(table, values).answers, next),
  })
  return {
    ...form,
    asked,
    answers,
    change: draft.change,
    /** The current draft, for callbacks that run later. */
    now: draft.now,
    next,
    /** "Step 3 of 7" */
    step: index + 1,
    steps: way.length,
    /** The previous page. */
    before: way[index - 1]?.name,
  }
}
