import type { ViewStyle } from 'react-native'
import { AppColors } from './colors'

/** Distances between things, on a grid of 4. */
export const space = { xs: 4, s: 8, m: 12, l: 16, xl: 20, xxl: 32 } as const

export const radius = { card: 16, sheet: 24, round: 999 } as const

/** Colours by what they are for. `AppColors` has the others, under the system's own names. */
export const ink = {
  /** Headings and values: a dark navy. */
  strong: AppColors.lightBlue,
  /** What explains them. */
  soft: AppColors.textColor,
  /** On `fill`, where a lighter grey can't be read. */
  muted: '#6B6C7E',
  /** The texts of registration and of the KYC update. */
  text: '#202224',
  warning: AppColors.cosmic,
  /** Pink, for what shall catch the eye. */
  accent: AppColors.secondSliderColor,
  /** The ground of icons. */
  tint: AppColors.outlineBlueV2,
  fill: '#F6F6F8',
  ticked: '#F0F5FD',
  hairline: AppColors.lightBlueBorder,
  line: '#EEEEF1',
  idle: '#D2D3DB',
  lightBlueLine: '#8FC6FF',
} as const

/** One soft shadow, for what lies above the page. A card in the page has a hairline instead. */
export const raised: ViewStyle = { boxShadow: '0px 8px 24px rgba(8, 30, 66, 0.10)' }

/** Corners that run out smoothly, where the phone draws them. */
export const smooth = (borderRadius: number): ViewStyle => ({
  borderRadius,
  borderCurve: 'continuous',
})

/** What lies over what when several pop-ups are open. Nothing of the client lies over its lock. */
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
