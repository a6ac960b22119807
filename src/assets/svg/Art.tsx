import type { ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import { Circle, G, Svg } from '../../platform/svg'
import { AppColors } from '../../shared/colors'
import { ink } from '../../shared/theme'
import { IconLines, type Drawing } from '../../shared/components/content/Icon'

const TONES = {
  blue: { ground: ink.tint, main: AppColors.appBlue },
  green: { ground: '#E2F4EC', main: AppColors.green },
  red: { ground: '#FDE9EA', main: AppColors.errorRed },
} as const

type Tone = keyof typeof TONES
export type ArtProps = { size?: number }

/**
 * The common background of all illustrations: a circle with three dots around it, in a square of 96
 * by 96.
 */
export const Art = ({
  size = 96,
  tone = 'blue',
  children,
}: ArtProps & { tone?: Tone; children: ReactNode }) => {
  const { ground, main } = TONES[tone]
  const { height } = useWindowDimensions()
  // On a low screen the text below needs the space.
  const shown = Math.min(size, Math.round(height * 0.22))
  return (
    <Svg width={shown} height={shown} viewBox="0 0 96 96">
      <Circle cx={48} cy={48} r={40} fill={ground} />
      <Circle cx={84} cy={20} r={4} fill={main} opacity={0.35} />
      <Circle cx={9} cy={67} r={3} fill={main} opacity={0.5} />
      <Circle cx={77} cy={9} r={2} fill={main} />
      {children}
    </Svg>
  )
}

/**
 * An illustration with an icon in its middle, for empty lists, permissions, services and the like.
 */
export const IconArt = ({ of, tone = 'blue', size }: ArtProps & { of: Drawing; tone?: Tone }) => (
  <Art size={size} tone={tone}>
    <Circle cx={48} cy={48} r={27} fill={AppColors.white} />
    <G transform="translate(30 30) scale(1.5)">
      <IconLines of={of} color={tone === 'blue' ? AppColors.outlineBlue : TONES[tone].main} />
    </G>
  </Art>
)
