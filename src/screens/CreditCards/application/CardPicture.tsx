import { useId } from 'react'
import {
  Circle,
  ClipPath,
  Defs,
  G,
  LinearGradient,
  Path,
  Rect,
  Stop,
  Svg,
} from '../../../platform/svg'
import { AppColors } from '../../../shared/colors'
import type { CardClass } from './cardClasses'

const SKINS = {
  standard: { from: AppColors.appBlue, to: AppColors.outlineBlue, shine: AppColors.white },
  platinum: { from: '#9AA7C0', to: AppColors.ypsDark, shine: AppColors.white },
  world: { from: '#2B3C63', to: AppColors.lightBlue, shine: AppColors.secondSliderColor },
} as const

/** Picture of a credit card of one class. */
export function CardPicture({ art, width }: { art: CardClass['art']; width: number }) {
  const id = useId()
  const { from, to, shine } = SKINS[art]
  return (
    <Svg width={width} height={(width * 101) / 160} viewBox="0 0 160 101">
      <Defs>
        <LinearGradient id={`${id}g`} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
        <ClipPath id={`${id}c`}>
          <Rect width={160} height={101} rx={10} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id}c)`}>
        <Rect width={160} height={101} fill={`url(#${id}g)`} />
        <Circle cx={150} cy={98} r={62} fill={shine} opacity={0.14} />
        <Circle cx={118} cy={112} r={56} fill={shine} opacity={0.14} />
        <Rect x={14} y={36} width={24} height={18} rx={4} fill="#F1D58A" />
        <Path d="M14 45h8M30 45h8M22 36v18M30 36v18" stroke="#B99A4B" strokeWidth={1} />
        <Path
          d="M46 39q4 6 0 12M51 37q6 8 0 16M56 35q8 10 0 20"
          stroke={AppColors.white}
          strokeWidth={1.8}
          strokeLinecap="round"
          opacity={0.8}
        />
        <Path
          d="M14 74h18M38 74h18M62 74h18M14 85h34"
          stroke={AppColors.white}
          strokeWidth={4}
          strokeLinecap="round"
          opacity={0.55}
        />
        <Circle cx={130} cy={20} r={9} fill={AppColors.white} opacity={0.85} />
        <Circle cx={142} cy={20} r={9} fill={AppColors.white} opacity={0.45} />
      </G>
    </Svg>
  )
}
