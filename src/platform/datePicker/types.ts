import type { ComponentType } from 'react'

type DayRange = { selected: Date; first: Date; last: Date }

/** Opens a dialog with buttons of its own. The returned function closes it. */
export type OpenDateDialog = (
  options: DayRange & { onPick(day: Date): void; onCancel(): void },
) => () => void

/** A picker without buttons, to be placed in a sheet. */
export type DateWheels = ComponentType<DayRange & { onSelect(day: Date): void }>
