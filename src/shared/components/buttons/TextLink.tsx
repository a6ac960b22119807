import type { AppTextProps } from '../content/AppText'
import { AppColors } from '../../colors'
import { AppText } from '../content/AppText'

/** Words inside a text that open something. */
export const TextLink = (props: AppTextProps) => (
  <AppText bold color={AppColors.outlineBlue} {...props} role="link" />
)
