import type { ComponentType, ReactNode } from 'react'

type ShapeProps = {
  fill?: string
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
  /** A drawing. Screen readers skip it, so its meaning must also be given as text. */
  Svg: ComponentType<
    ShapeProps &
      Children & { width: Size; height: Size; viewBox: string; preserveAspectRatio?: string }
  >
  G: ComponentType<ShapeProps & Children>
  Path: ComponentType<ShapeProps & { d: string }>
  Circle: ComponentType<ShapeProps & { cx: Size; cy: Size; r: Size }>
  Ellipse: ComponentType<ShapeProps & { cx: Size; cy: Size; rx: Size; ry: Size }>
  Rect: ComponentType<ShapeProps & { x?: Size; y?: Size; width: Size; height: Size; rx?: Size }>
  Line: ComponentType<ShapeProps & { x1: Size; y1: Size; x2: Size; y2: Size }>
  Polyline: ComponentType<ShapeProps & { points: string }>
  Polygon: ComponentType<ShapeProps & { points: string }>
  Defs: ComponentType<Children>
  ClipPath: ComponentType<Children & { id: string }>
  LinearGradient: ComponentType<Children & { id: string; x1: Size; y1: Size; x2: Size; y2: Size }>
  Stop: ComponentType<{ offset: Size; stopColor: string }>
}
