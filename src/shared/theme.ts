import { Platform, type ViewStyle } from 'react-native'
import { AppColors } from './colors'

/** Spacing, on a grid of 4. */
export const space = { xs: 4, s: 8, m: 12, l: 16, xl: 20, xxl: 32 } as const

export const radius = { card: 16, sheet: 24, round: 999 } as const

/** Colours by their purpose. `AppColors` has the whole palette. */
export const ink = {
  /** Headings and values: a dark navy. */
  strong: AppColors.lightBlue,
  /** Secondary texts. */
  soft: AppColors.textColor,
  /** Secondary texts on `fill`, where a lighter grey has too little contrast. */
  muted: '#6B6C7E',
  /** The texts of registration and of the KYC update. */
  text: '#202224',
  warning: AppColors.cosmic,
  /** Pink, for highlights. */
  accent: AppColors.secondSliderColor,
  /** The background of icons. */
  tint: AppColors.outlineBlueV2,
  fill: '#F6F6F8',
  ticked: '#F0F5FD',
  hairline: AppColors.lightBlueBorder,
  line: '#EEEEF1',
  idle: '#D2D3DB',
  lightBlueLine: '#8FC6FF',
} as const

/** The shadow of elements above the page. Cards in the page have a hairline instead. */
export const raised: ViewStyle = { boxShadow: '0px 8px 24px rgba(8, 30, 66, 0.10)' }

/** Rounded corners, with a continuous curve on iOS. */
export const smooth = (borderRadius: number): ViewStyle => ({
  borderRadius,
  borderCurve: 'continuous',
})

/**
 * For a view that is dragged sideways. Browsers then handle only vertical gestures of fingers, by scrolling, and
 * select no text when a mouse drags: they would take the next drag for one of that text.
 */
export const draggedSideways =
  Platform.OS === 'web' && ({ touchAction: 'pan-y', userSelect: 'none' } as object as ViewStyle)

/** A border that only contrast themes of browsers show, since they drop backgrounds and shadows. */
export const edge = Platform.OS === 'web' && { borderWidth: 1, borderColor: 'transparent' }

/** For a view that its background colour alone draws, such as a bar. Contrast themes would replace the colour. */
export const ownColor =
  Platform.OS === 'web' && ({ forcedColorAdjust: 'none' } as object as ViewStyle)

/** The z-order of pop-ups. Everything that needs an unlocked app stays below `lock`. */
export const layers = {
  sheet: 10,
  closeApp: 20,
  loading: 30,
  message: 40,
  lock: 50,
  loadingOfLock: 51,
  messageOfLock: 52,
  integrity: 60,
  network: 70,
} as const
