import type * as Types from './types'

// Browsers have no date picker that follows the app's language.
export const openDateDialog: Types.OpenDateDialog | undefined = undefined
export const DateWheels: Types.DateWheels | undefined = undefined
