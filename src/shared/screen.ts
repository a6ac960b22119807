import { Dimensions, Platform } from 'react-native'

/** On a wide browser window the client is a column of this width. */
const MAX_WIDTH = 480

const { width, height } = Dimensions.get(Platform.OS === 'web' ? 'window' : 'screen')

/** The size of the screen when the client started. */
export const ScreenWidth = Math.min(width, MAX_WIDTH)
export const ScreenHeight = height

// The newer screens were drawn for a phone of this width.
const DRAWN_WIDTH = 350

export const scaleWidth = (size: number) => (size * ScreenWidth) / DRAWN_WIDTH
/** Grows half as fast as the screen does. */
export const scale = (size: number) => (size + scaleWidth(size)) / 2
