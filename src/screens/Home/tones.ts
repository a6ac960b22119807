import { AppColors } from '../../shared/colors'

/** The colours of a service's picture. */
export const tones = {
  blue: { ground: AppColors.outlineBlueV2, ink: AppColors.outlineBlue },
  green: { ground: '#E2F4EC', ink: AppColors.green },
  pink: { ground: '#FCE8F4', ink: AppColors.secondSliderColor },
  navy: { ground: '#E9EDF5', ink: AppColors.lightBlue },
} as const

export type Tone = keyof typeof tones
