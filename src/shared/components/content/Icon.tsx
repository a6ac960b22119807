import { createElement, type ComponentType } from 'react'
import ArrowLeft from 'lucide/dist/esm/icons/arrow-left.mjs'
import ChevronRight from 'lucide/dist/esm/icons/chevron-right.mjs'
import { isRTL } from '../../../i18n'
import { Circle, Ellipse, G, Line, Path, Polygon, Polyline, Rect, Svg } from '../../../platform/svg'
import { AppColors } from '../../colors'
import { ink } from '../../theme'

/** The shapes of an icon on a 24 by 24 canvas, as `lucide/dist/esm/icons/<name>.mjs` has them. */
export type Drawing = [tag: string, attributes: Record<string, string>][]

export type IconProps = {
  of: Drawing
  size?: number
  color?: string
  /** Mirrors the icon in Arabic, for arrows and the like. */
  mirrored?: boolean
  strokeWidth?: number
  fill?: string
}

const shapes = {
  circle: Circle,
  ellipse: Ellipse,
  line: Line,
  path: Path,
  polygon: Polygon,
  polyline: Polyline,
  rect: Rect,
} as unknown as Record<string, ComponentType<Record<string, string>>>

type LinesProps = Pick<IconProps, 'of' | 'color' | 'strokeWidth' | 'fill'>

/** The shapes alone, to be used inside another SVG. */
export const IconLines = ({
  of,
  color = ink.strong,
  strokeWidth = 2,
  fill = 'none',
}: LinesProps) => (
  <G
    fill={fill}
    stroke={color}
    strokeWidth={strokeWidth}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    {of.map(([tag, attributes], index) =>
      createElement(shapes[tag]!, { key: index, ...attributes } as never),
    )}
  </G>
)

export const Icon = ({ size = 24, mirrored, ...lines }: IconProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <G transform={mirrored && isRTL() ? 'translate(24 0) scale(-1 1)' : undefined}>
      <IconLines {...lines} />
    </G>
  </Svg>
)

type ArrowProps = Omit<IconProps, 'of' | 'mirrored'>

/** The arrow of back buttons. */
export const BackIcon = (props: ArrowProps) => <Icon of={ArrowLeft} mirrored {...props} />
/** The arrow at the end of a row that opens a page. */
export const ForwardIcon = (props: ArrowProps) => (
  <Icon of={ChevronRight} mirrored size={20} color={AppColors.lightGray} {...props} />
)
