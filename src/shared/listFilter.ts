/** The filter of a list. */
export type Filter = {
  /** "DD/MM/YYYY", or empty. */
  from: string
  to: string
  /** The selected options, in the order of selection. */
  ticked: string[]
}
export const noFilter: Filter = { from: '', to: '', ticked: [] }
export const hidesRows = ({ from, to, ticked }: Filter) => !!(from || to || ticked.length)
