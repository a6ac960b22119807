// Every holder needs these flows after the welcome page. Imported here, they become one file of the browser
// build. Otherwise the bundler would create dozens of small files for the code that any two flows share.
import '../screens/credentials/screens'
import '../screens/Home/screens'
import '../screens/Login/screens'

export { default as DailyLoginPopup } from '../screens/Login/DailyLoginPopup'

const folders = require.context('../screens', true, /^\.\/\w+\/screens\.ts$/, 'lazy')

export const loadFolder = (name: string) => folders(`./${name}/screens.ts`)

/** Loads the page that shows all components of the kit. The bundler leaves it out of production builds. */
export const loadKit = async () => {
  if (process.env.EXPO_PUBLIC_isPROD !== 'true') return import('../showcase')
  throw new Error('Production builds have no showcase')
}
