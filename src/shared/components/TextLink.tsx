import type { AppTextProps } from './AppText'
import { AppColors } from '../colors'
import { AppText } from './AppText'

/** Words inside a text that open something. */
export const TextLink = (props: AppTextProps) => (
  <AppText bold color={AppColors.outlineBlue} {...props} role="link" />
)
