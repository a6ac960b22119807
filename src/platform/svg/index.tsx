import * as native from 'react-native-svg'
import type { Shapes } from './types'

const shapes = native as unknown as Shapes

/** Shapes are filled only where they say so, as in the browser. The package would fill them black. */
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
