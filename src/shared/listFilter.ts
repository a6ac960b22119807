/** What a list is narrowed to. */
export type Filter = {
  /** "DD/MM/YYYY", or empty. */
  from: string
  to: string
  /** What is ticked, in that order. */
  ticked: string[]
}
export const noFilter: Filter = { from: '', to: '', ticked: [] }
