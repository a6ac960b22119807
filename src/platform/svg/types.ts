import type { ComponentType, ReactNode } from 'react'

type Drawn = {
  fill?: string
  fillOpacity?: number
  fillRule?: 'evenodd' | 'nonzero'
  stroke?: string
  strokeWidth?: number | string
  strokeLinecap?: 'butt' | 'round' | 'square'
  strokeLinejoin?: 'miter' | 'round' | 'bevel'
  strokeDasharray?: string
  strokeDashoffset?: number
  opacity?: number
  transform?: string
  clipPath?: string
}
type Size = number | string
type Children = { children?: ReactNode }

export type Shapes = {
  /** A drawing. Screen readers pass over it: what it tells must also stand in a text. */
  Svg: ComponentType<
    Drawn & Children & { width: Size; height: Size; viewBox: string; preserveAspectRatio?: string }
  >
  G: ComponentType<Drawn & Children>
  Path: ComponentType<Drawn & { d: string }>
  Circle: ComponentType<Drawn & { cx: Size; cy: Size; r: Size }>
  Ellipse: ComponentType<Drawn & { cx: Size; cy: Size; rx: Size; ry: Size }>
  Rect: ComponentType<
    Drawn & { x?: Size; y?: Size; width: Size; height: Size; rx?: Size; ry?: Size }
  >
  Line: ComponentType<Drawn & { x1: Size; y1: Size; x2: Size; y2: Size }>
  Polyline: ComponentType<Drawn & { points: string }>
  Polygon: ComponentType<Drawn & { points: string }>
  Defs: ComponentType<Children>
  ClipPath: ComponentType<Children & { id: string }>
  LinearGradient: ComponentType<Children & { id: string; x1: Size; y1: Size; x2: Size; y2: Size }>
  Stop: ComponentType<{ offset: Size; stopColor: string; stopOpacity?: number }>
}
