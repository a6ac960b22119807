import { NavigationContext } from '@react-navigation/core'
import { useContext, type ReactNode } from 'react'
import { Dimensions, StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { device } from '../../../platform/device'
import { AppColors } from '../../colors'
import { textSizes } from '../../textSizes'
import { AppStatusBar } from './AppStatusBar'
import { AppText } from '../content/AppText'
import { BackIcon } from '../content/Icon'
import { useFit } from '../content/useFit'
import { Touchable } from '../buttons/Touchable'

type Navigation = { navigate(route: never): void }

type Props = {
  title?: string
  /** Replaces the title, such as with a flow's progress. */
  middle?: ReactNode
  /** Opens the routes of the icons. */
  navigation?: Navigation
  onBack?: () => void
  /** "arrow" hides the back arrow. */
  type?: string
  icon?: ReactNode
  /** The route that the first icon opens; '' hides the icon. */
  screenName?: string
  /** Called by the first icon, and by the second if it has no action. */
  onRightPress?: () => void
  secondIcon?: ReactNode
  secondScreenName?: string
  onSecondScreenName?: () => void
  /** The names of the icons for screen readers. */
  iconLabel?: string
  secondIconLabel?: string
}

/** Smaller titles can't be read. */
const LEAST_SCALE = 0.7
const HEIGHT = Math.max(44, Dimensions.get('window').height * (device.os === 'ios' ? 0.06 : 0.07))

export function TobNavBar({
  title = '',
  middle,
  navigation,
  onBack,
  type,
  icon,
  screenName,
  onRightPress,
  secondIcon,
  secondScreenName,
  onSecondScreenName,
  iconLabel,
  secondIconLabel,
}: Props) {
  const goBack = useGoBack(onBack)
  const { fontSize, fit } = useFit(title, textSizes.body.fontSize, LEAST_SCALE)
  const open = (route?: string) => route && navigation?.navigate(route as never)
  // Both sides are as wide as the wider one, so that the title is centred.
  const side = [styles.side, !!icon && !!secondIcon && styles.wideSide]

  return (
    <View style={styles.above}>
      <AppStatusBar backgroundColor={AppColors.white} />
      <View style={styles.bar}>
        <View style={side}>
          {type !== 'arrow' && (
            <Touchable label={t('General.Back')} onPress={goBack} style={styles.arrow}>
              <BackIcon color={AppColors.black} />
            </Touchable>
          )}
        </View>
        {middle ?? (
          <AppText
            bold
            size="body"
            textAlign="center"
            role={title ? 'heading' : undefined}
            numberOfLines={1}
            {...fit}
            style={[styles.title, { fontSize }]}
          >
            {title}
          </AppText>
        )}
        <View style={[side, styles.icons]}>
          {!!icon && screenName !== '' && (
            <Touchable
              label={iconLabel}
              onPress={onRightPress ?? (() => open(screenName))}
              style={styles.icon}
            >
              {icon}
            </Touchable>
          )}
          {!!secondIcon && (
            <Touchable
              label={secondIconLabel}
              onPress={onSecondScreenName ?? onRightPress ?? (() => open(secondScreenName))}
              style={styles.icon}
            >
              {secondIcon}
            </Touchable>
          )}
        </View>
      </View>
    </View>
  )
}

/** Goes back once. A second tap during the transition must not close the next screen too. */
function useGoBack(onBack?: () => void) {
  const screen = useContext(NavigationContext)
  return () => {
    if (screen && !screen.isFocused()) return
    if (onBack) onBack()
    else if (screen?.canGoBack()) screen.goBack()
  }
}

const styles = StyleSheet.create({
  above: { zIndex: 1 },
  bar: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingBottom: Math.min(15, (HEIGHT - 26) / 2),
    paddingHorizontal: 10,
    borderBottomWidth: 2,
    borderBottomColor: '#F0F0F0',
    backgroundColor: AppColors.white,
  },
  side: {
    width: 54,
    height: 24,
    paddingHorizontal: 5,
    flexDirection: 'row',
    alignItems: 'center',
  },
  wideSide: { width: 84 },
  icons: { justifyContent: 'flex-end' },
  // The touch target is larger than the icon.
  arrow: { padding: 10, margin: -10 },
  icon: { padding: 10, marginVertical: -10, marginHorizontal: -5 },
  title: { flex: 1, paddingBottom: 2 },
})
