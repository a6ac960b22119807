// Every holder needs these after the welcome. Together they are one file of the browser build; apart,
// what any two flows share would be a file of its own, dozens until the home page.
import '../screens/credentials/screens'
import '../screens/Home/screens'
import '../screens/Login/screens'

export { default as DailyLoginPopup } from '../screens/Login/DailyLoginPopup'

const folders = require.context('../screens', true, /^\.\/\w+\/screens\.ts$/, 'lazy')

export const loadFolder = (name: string) => folders(`./${name}/screens.ts`)

/** The page that shows every part of the kit. */
export const loadKit = () => import('../showcase')
