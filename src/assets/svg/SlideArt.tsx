/*
 * Draws a backdrop of translucent circles and puts the children over it, in the same coordinates
 * of 240 by 200.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Circle, Svg } from '../../platform/svg'
import { AppColors } from '../../shared/colors'
import { ScreenHeight, ScreenWidth } from '../../shared/screen'

/**
 * Computed once at module load from the smaller of two limits. On a screen of 360 by 800 these are
 * 201.6 and 184, so the height is 184 and the width 220.8. The factor 1.2 used for the width
 * matches the 240 by 200 view box, so nothing is distorted.
 */
const HEIGHT = Math.min(ScreenHeight * 0.23, ScreenWidth * 0.56)

/** The background of an illustration on a dark page, such as a welcome slide. */
export const SlideArt = ({ children }: { children: ReactNode }) => (
  <View>
    <Svg width={HEIGHT * 1.2} height={HEIGHT} viewBox="0 0 240 200">
      <Circle cx={120} cy={100} r={98} fill={AppColors.appBlue} opacity={0.14} />
      <Circle cx={120} cy={100} r={76} fill={AppColors.appBlue} opacity={0.2} />
      <Circle cx={222} cy={58} r={5} fill={AppColors.appBlue} />
      <Circle cx={16} cy={132} r={4} fill={AppColors.appBlue} opacity={0.7} />
      <Circle cx={206} cy={28} r={2.5} fill={AppColors.white} />
      {children}
    </Svg>
  </View>
)
