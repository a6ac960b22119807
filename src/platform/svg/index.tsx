import * as native from 'react-native-svg'
import type { Shapes } from './types'

export const {
  Svg,
  G,
  Path,
  Circle,
  Ellipse,
  Rect,
  Line,
  Polyline,
  Polygon,
  Defs,
  ClipPath,
  LinearGradient,
  Stop,
} = native as unknown as Shapes
