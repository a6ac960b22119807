import type { DraftSlice } from '../store/slices'
import { readPath, writePath } from '../utils/paths'
import type { AskedField } from './askedFields'

export type DraftPage<Values, Name> = {
  /** That of its screen. */
  name: Name
  /** Whether it is on the way, by the answers of the pages before it. */
  isNeeded?: (answers: Values) => boolean
  /** What it asks, in order. */
  asked?: (answers: Values) => readonly AskedField<Values>[]
}

/** A flow of several pages that fill one draft, in their order. */
export type DraftPages<Values, Name extends string = string> = {
  draft: DraftSlice<Values>
  /** Nothing is called wrong while the holder types, only when the page is submitted. */
  checksOnSubmit?: boolean
  pages: readonly DraftPage<NoInfer<Values>, Name>[]
}

/**
 * Checks the table of a flow's pages against their draft.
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
 * What a page draws by itself, such as a map or a scanned card, is listed `as: 'own'` and written with
 * `page.change`.
 */
export const draftPages = <Values extends object, Name extends string>(
  table: DraftPages<Values, Name>,
) => table

/**
 * The way through the pages that the answers so far make, with what each page asks on it. Its `answers`
 * are what may be shown and sent: whatever stands in the draft but isn't asked is empty in them.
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
    // What shows is settled here: a hidden answer no longer counts.
    const settled = shown.map((field) => ({ ...field, isVisible: undefined }))
    if (isOnWay) way.push({ name, asked: settled as unknown as AskedField<Values>[] })
  }
  return { way, answers }
}

/** The same row picked again is no change. */
const differs = (before: object, after: object, name: string) => {
  const [old, now] = [readPath(before, name), readPath(after, name)]
  return old !== now && JSON.stringify(old) !== JSON.stringify(now)
}

/** The draft after a change, without the answers that hung on what is different now. */
export function settle<Values extends object>(
  { draft, pages }: DraftPages<Values>,
  before: Values,
  after: Values,
) {
  let settled = after
  for (const page of pages)
    for (const { name, hangsOn = [] } of page.asked?.(settled) ?? [])
      if (!differs(before, after, name) && hangsOn.some((other) => differs(before, settled, other)))
        settled = writePath(settled, name, readPath(draft.empty, name))
  return settled
}
