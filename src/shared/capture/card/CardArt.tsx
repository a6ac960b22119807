import { AppColors } from '../../colors'
import { Circle, Path, Rect, Svg } from '../../../platform/svg'
import type { Side } from './cardKinds'

type Props = { side: Side; width?: number; color?: string }

/** A drawing of one side of an ID card: the portrait, or the machine-readable zone. */
export const CardArt = ({ side, width = 64, color = AppColors.white }: Props) => (
  <Svg width={width} height={width * 0.66} viewBox="0 0 64 42">
    <Rect x={2} y={2} width={60} height={38} rx={6} stroke={color} strokeWidth={2.5} />
    {side === 'front' ? (
      <>
        <Circle cx={17} cy={16} r={5} fill={color} />
        <Path d="M8 31c1-6 4-8 9-8s8 2 9 8z" fill={color} />
        <Path {...line(color)} d="M34 14h20M34 21h20M34 28h12" />
      </>
    ) : (
      <>
        <Path {...line(color)} d="M10 12h16M10 18h10" />
        <Rect x={44} y={9} width={10} height={8} rx={2} fill={color} />
        <Path {...line(color)} strokeDasharray="3 4" d="M10 27h44M10 33h44" />
      </>
    )}
  </Svg>
)

const line = (stroke: string) => ({ stroke, strokeWidth: 2.5, strokeLinecap: 'round' }) as const
