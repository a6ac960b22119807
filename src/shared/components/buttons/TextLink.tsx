import type { AppTextProps } from '../content/AppText'
import { AppColors } from '../../colors'
import { AppText } from '../content/AppText'

/** A link inside a text. */
export const TextLink = (props: AppTextProps) => (
  <AppText bold color={AppColors.outlineBlue} {...props} role="link" />
)
