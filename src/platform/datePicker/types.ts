/** The default limits. */
export const FIRST_DAY = '01/10/1920'
export const LAST_DAY = '01/10/2050'

/** The date picker is open while it is mounted. Dates are "DD/MM/YYYY" in Latin digits. */
export type DatePickerProps = {
  /** If empty, the picker opens on today, or on the nearest limit. */
  value: string
  minimum?: string
  maximum?: string
  onPick(date: string): void
  onCancel(): void
}
