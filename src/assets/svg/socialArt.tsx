/*
 * Builds the social icons as components without props: `mark` takes a drawing once and returns a
 * component that shows it in a 24 by 24 picture. All the drawings share the stroke settings in
 * `line`.
 */
import type { ReactNode } from 'react'
import { Circle, Path, Rect, Svg } from '../../platform/svg'
import { AppColors } from '../../shared/colors'

const line = {
  stroke: AppColors.outlineBlue,
  strokeWidth: 2.2,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const

/** Icons of the social networks, in the client's own colour. */
const mark = (drawing: ReactNode) =>
  function Mark() {
    // `drawing` is fixed when `mark` is called, so a different size or colour needs a change here
    // or in `line`.
    return (
      <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
        {drawing}
      </Svg>
    )
  }

export const Facebook = mark(<Path d="M16 4h-1.5A4 4 0 0 0 10.5 8v12M7.5 12h7" {...line} />)
/**
 * The last circle looks like a solid dot: half the stroke, 1.1, exceeds its radius of 0.6, so it
 * reaches 1.7 from its centre.
 */
export const Instagram = mark(
  <>
    <Rect x={4} y={4} width={16} height={16} rx={5} {...line} />
    <Circle cx={12} cy={12} r={3.6} {...line} />
    <Circle cx={16.4} cy={7.6} r={0.6} {...line} />
  </>,
)
export const Twitter = mark(
  <Path
    d="M20 6.500c-.8.5-1.5.7-2.3.8a3.6 3.6 0 0 0-6.2 3.200C8.4 10.4 6 9 4.4 6.900c-1 2-.4 4 1.1 5.1-.6 0-1.1-.2-1.5-.4.1 1.8 1.3 3 2.9 3.4-.5.2-1 .2-1.5.1.5 1.3 1.7 2.2 3.2 2.300A8 8 0 0 1 4 18.6 10.5 10.5 0 0 0 19 9.500c.5-.8.8-1.7 1-3z"
    {...line}
  />,
)
/**
 * The dot of the "i" is a line of 0.01 that the round caps widen to 2.2.
 */
export const LinkedIn = mark(
  <Path d="M6 10v8M6 6v.01M11 18v-8M11 13.500a3.5 3.5 0 0 1 7 0V18" {...line} />,
)
