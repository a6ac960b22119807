import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'

/** Turns while something is on its way. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator aria-label={t('General.Loading')} color={AppColors.appBlue} {...props} />
)
