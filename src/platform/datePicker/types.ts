/** A date picker that opens at once, over the screen. Dates are "DD/MM/YYYY" in Latin digits. */
export type DatePickerProps = {
  /** Without one it opens on today, or on the limit that lies nearest. */
  value: string
  minimum?: string
  maximum?: string
  onPick(date: string): void
  onCancel(): void
}
