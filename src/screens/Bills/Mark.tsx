import Circle from 'lucide/dist/esm/icons/circle.mjs'
import CircleCheck from 'lucide/dist/esm/icons/circle-check.mjs'
import CircleMinus from 'lucide/dist/esm/icons/circle-minus.mjs'
import CircleQuestionMark from 'lucide/dist/esm/icons/circle-question-mark.mjs'
import CircleX from 'lucide/dist/esm/icons/circle-x.mjs'
import { AppColors } from '../../shared/colors'
import { Icon } from '../../shared/components/content/Icon'

const marks = {
  marked: [CircleCheck, AppColors.outlineBlue],
  unmarked: [Circle, AppColors.lightGray],
  /** The bill can't be selected. */
  none: [CircleMinus, AppColors.lightGray],
  done: [CircleCheck, AppColors.green],
  refused: [CircleX, AppColors.errorRed],
  unknown: [CircleQuestionMark, '#A66A00'],
} as const

/** The icon before a bill: whether it is selected, or the outcome of its payment. */
export const Mark = ({ of }: { of: keyof typeof marks }) => (
  <Icon of={marks[of][0]} color={marks[of][1]} />
)
