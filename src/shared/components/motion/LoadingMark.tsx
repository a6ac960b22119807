import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { Circle, Path, Svg } from '../../../platform/svg'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { Turning } from './Moving'

/** The animated logo: the line of the r runs around its coin. */
export const LoadingMark = ({ size = 64, color = ink.strong as string }) => (
  <View role="progressbar" aria-label={t('General.Loading')} style={{ width: size, height: size }}>
    <Turning duration={1100} style={StyleSheet.absoluteFill}>
      <Svg width={size} height={size} viewBox="0 0 48 48">
        <Circle cx={24} cy={24} r={18} stroke={AppColors.secondaryAppBlue} strokeWidth={5} />
        <Path d="M24 6a18 18 0 0 1 18 18" stroke={color} strokeWidth={5} strokeLinecap="round" />
      </Svg>
    </Turning>
    <Svg width={size} height={size} viewBox="0 0 48 48">
      <Circle cx={24} cy={24} r={5} fill={AppColors.appBlue} />
    </Svg>
  </View>
)
