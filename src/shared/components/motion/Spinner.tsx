import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'

/** The loading spinner. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator aria-label={t('General.Loading')} color={AppColors.appBlue} {...props} />
)
