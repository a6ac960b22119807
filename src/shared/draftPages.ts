import type { DraftSlice } from '../store/slices'
import { readPath, writePath } from '../utils/paths'
import type { AskedField } from './askedFields'

export type DraftPage<Values, Name> = {
  /** The name of the page's screen. */
  name: Name
  /** Whether the page is shown, given the answers of the pages before it. */
  isNeeded?: (answers: Values) => boolean
  /** The page's fields, in order. */
  asked?: (answers: Values) => readonly AskedField<Values>[]
}

/** A flow of several pages that fill one draft. */
export type DraftPages<Values, Name extends string = string> = {
  draft: DraftSlice<Values>
  /** Shows errors only when the page is submitted, not while the holder types. */
  checksOnSubmit?: boolean
  pages: readonly DraftPage<NoInfer<Values>, Name>[]
}

/**
 * Defines a flow's pages, with types checked against the draft.
 *
 *     export const application = draftPages({
 *       draft: fillApplication,
 *       pages: [
 *         { name: 'Employment', asked: () => [{ name: 'status', as: 'choice', … }] },
 *         { name: 'Documents', isNeeded: ({ status }) => status === 'employee', asked: … },
 *         { name: 'Signature' },
 *       ],
 *     })
 *
 * Fields that a page draws itself, such as a map or a scanned card, are listed `as: 'own'` and set with
 * `page.change`.
 */
export const draftPages = <Values extends object, Name extends string>(
  table: DraftPages<Values, Name>,
) => table

/**
 * The pages that the answers so far lead through, with the fields of each. `answers` are the values to show
 * and send: fields that the draft holds but no page asks for are empty in them.
 */
export function wayOf<Values extends object, Name extends string>(
  { draft, pages }: DraftPages<Values, Name>,
  values: Values,
) {
  let answers = values
  const way: { name: Name; asked: AskedField<Values>[] }[] = []
  for (const { name, isNeeded = () => true, asked = () => [] } of pages) {
    const isOnWay = isNeeded(answers)
    const shown = asked(answers).filter((field) => {
      const isAsked = isOnWay && (field.isVisible?.(answers) ?? true)
      if (!isAsked) answers = writePath(answers, field.name, readPath(draft.empty, field.name))
      return isAsked
    })
    // Visibility is decided here, on values without the hidden answers, so `useForm` need not check it again.
    const settled = shown.map((field) => ({ ...field, isVisible: undefined }))
    if (isOnWay) way.push({ name, asked: settled as unknown as AskedField<Values>[] })
  }
  return { way, answers }
}

/** Compares by content, since picking the same row again is no change. */
const differs = (before: object, after: object, name: string) => {
  const [old, now] = [readPath(before, name), readPath(after, name)]
  return old !== now && JSON.stringify(old) !== JSON.stringify(now)
}

/** The draft after a change. Answers that depend on a changed field are cleared. */
export function settle<Values extends object>(
  { draft, pages }: DraftPages<Values>,
  before: Values,
  after: Values,
) {
  let settled = after
  for (const page of pages)
    for (const { name, dependsOn = [] } of page.asked?.(settled) ?? [])
      if (
        !differs(before, after, name) &&
        dependsOn.some((other) => differs(before, settled, other))
      )
        settled = writePath(settled, name, readPath(draft.empty, name))
  return settled
}
