import { createContext, useContext } from 'react'

/**
 * How fields, buttons and pickers are drawn: outlined, with the title on the line, or as a filled box
 * under its title. A flow says so once, in its `routes.ts`; whatever stands in it follows.
 */
export type Look = 'outlined' | 'filled'

export const LookContext = createContext<Look>('outlined')

export const useLook = () => useContext(LookContext)
