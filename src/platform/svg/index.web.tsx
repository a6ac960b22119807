import { createElement } from 'react'
import type { Shapes } from './types'

const element = (tag: string) => tag as unknown as never

// The browser draws these itself, so that a drawing costs no more than its data.
const shapes: Shapes = {
  Svg: (props) =>
    createElement('svg', {
      fill: 'none',
      ...props,
      'aria-hidden': true,
      // Positioned like every other view, so that later ones are drawn above earlier ones.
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
