import { AppColors } from '../../shared/colors'
import { ink } from '../../shared/theme'

/** The colours of a service's picture. */
export const tones = {
  blue: { ground: ink.tint, color: AppColors.outlineBlue },
  green: { ground: '#E2F4EC', color: AppColors.green },
  pink: { ground: '#FCE8F4', color: ink.accent },
  navy: { ground: '#E9EDF5', color: ink.strong },
} as const

export type Tone = keyof typeof tones
