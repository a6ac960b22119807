/** The limits where none are given. */
export const FIRST_DAY = '01/10/1920'
export const LAST_DAY = '01/10/2050'

/** A date picker that opens at once, over the screen. Dates are "DD/MM/YYYY" in Latin digits. */
export type DatePickerProps = {
  /** Without one it opens on today, or on the limit that lies nearest. */
  value: string
  minimum?: string
  maximum?: string
  onPick(date: string): void
  onCancel(): void
}
