/** The phone's own date picker; dates are "DD/MM/YYYY" in Latin digits. */
export type DatePickerProps = {
  value: string
  minimum?: string
  maximum?: string
  onPick(date: string): void
  onCancel(): void
}
