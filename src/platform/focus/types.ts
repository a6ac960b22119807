/** A text field, a button or a view. */
export type FocusTarget = { focus(): void }

export type Focus = {
  /** Moves the keyboard focus and the screen reader to a control. If a pop-up covers it, when that closes. */
  give(target: FocusTarget): void
  /** Whether fields open a keyboard on the screen, which hides when they lose the focus. */
  opensKeyboard(): boolean
}
