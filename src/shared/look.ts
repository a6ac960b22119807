import { createContext, useContext } from 'react'

/**
 * How fields, buttons and pickers are drawn: outlined, with the title on the line, or as a filled box
 * under its title. A flow sets it once, in its `routes.ts`, for all its screens.
 */
export type Look = 'outlined' | 'filled'

export const LookContext = createContext<Look>('outlined')

export const useLook = () => useContext(LookContext)
