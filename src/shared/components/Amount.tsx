import { isRTL, t } from '../../i18n'
import { AppColors } from '../colors'
import { AppText, type AppTextProps } from './AppText'

type Props = Omit<AppTextProps, 'children'> & {
  /** As it shall be read: "1,250.500". */
  value: string | number
  currency?: string
}

// In Arabic the currency stands to the left of the figure, whose own sign and digits keep their
// order: the marks say that the line runs from the right, and that the figure does not.
const figure = (value: string | number) => (isRTL() ? `\u200F\u2066${value}\u2069` : value)

/** Money: the figure large, its currency half as large. */
export const Amount = ({
  value,
  currency = t('currency').trim(),
  fontSize = 32,
  color = AppColors.lightBlue,
  ...props
}: Props) => (
  <AppText bold numberOfLines={1} {...props} fontSize={fontSize} color={color}>
    {figure(value)}{' '}
    <AppText bold fontSize={Math.max(12, Math.round(fontSize / 2))} color={color}>
      {currency}
    </AppText>
  </AppText>
)
