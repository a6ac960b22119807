import * as native from 'react-native-svg'
import type { Shapes } from './types'

const shapes = native as unknown as Shapes

/** Shapes without a `fill` stay transparent, as in our browser client. The package fills them black. */
export const Svg: Shapes['Svg'] = (props) => <shapes.Svg fill="none" {...props} />

export const {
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
} = shapes
