/** A text field, a button or a view. */
export type FocusTarget = { focus(): void }

export type Focus = {
  /** Leads the keyboard and readers to a control. Beneath a pop-up it has the focus once that has gone. */
  give(target: FocusTarget): void
}
