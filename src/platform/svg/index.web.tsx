import { createElement } from 'react'
import type { Shapes } from './types'

const element = (tag: string) => tag as unknown as never

// The browser's own SVG elements: react-native-svg would make the first page larger.
const shapes: Shapes = {
  Svg: (props) =>
    createElement('svg', {
      fill: 'none',
      ...props,
      'aria-hidden': true,
      // All views of react-native-web are positioned, and would be painted above an unpositioned drawing.
      style: { position: 'relative', display: 'block', flexShrink: 0 },
    }),
  G: element('g'),
  Path: element('path'),
  Circle: element('circle'),
  Ellipse: element('ellipse'),
  Rect: element('rect'),
  Line: element('line'),
  Polyline: element('polyline'),
  Polygon: element('polygon'),
  Defs: element('defs'),
  ClipPath: element('clipPath'),
  LinearGradient: element('linearGradient'),
  Stop: element('stop'),
}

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
} = shapes
