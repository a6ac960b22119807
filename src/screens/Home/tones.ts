import { AppColors } from '../../shared/colors'
import { ink } from '../../shared/theme'

/** Background and icon colours of the services. */
export const tones = {
  blue: { ground: ink.tint, color: AppColors.outlineBlue },
  green: { ground: '#E2F4EC', color: AppColors.green },
  pink: { ground: '#FCE8F4', color: ink.accent },
  navy: { ground: '#E9EDF5', color: ink.strong },
} as const

export type Tone = keyof typeof tones
