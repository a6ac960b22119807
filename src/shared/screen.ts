import { Dimensions, Platform, useWindowDimensions } from 'react-native'

/** In a wide browser window the app is a column of this width. */
const MAX_WIDTH = 480

const { width, height } = Dimensions.get(Platform.OS === 'web' ? 'window' : 'screen')

/** The size of the screen when the client started. What must fit the screen takes `useScreenWidth`. */
export const ScreenWidth = Math.min(width, MAX_WIDTH)
export const ScreenHeight = height

/** The width of the screen now. It changes when a phone is folded or a browser window is resized. */
export const useScreenWidth = () => Math.min(useWindowDimensions().width, MAX_WIDTH)

/**
 * Whether a browser's window is too low for bars that stay in place, as at a high zoom. They scroll with the page
 * then.
 */
export const useIsLow = (least = 400) =>
  useWindowDimensions().height < least && Platform.OS === 'web'

// The newer screens were designed for a phone of this width.
const DRAWN_WIDTH = 350

/** Scales half as much as the screen's width. */
export const scale = (size: number) => (size + (size * ScreenWidth) / DRAWN_WIDTH) / 2
