import MapPin from 'lucide/dist/esm/icons/map-pin.mjs'
import Navigation from 'lucide/dist/esm/icons/navigation.mjs'
import { useContext, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { focus } from '../../platform/focus'
import { links } from '../../platform/links'
import type { Position } from '../../platform/location/types'
import type { NearbyLocation } from '../../services/locations'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { Moving } from '../../shared/components/motion/Moving'
import { ServerPicture } from '../../shared/components/content/ServerPicture'
import { ScreenWidth } from '../../shared/screen'
import { ink, raised, smooth, space } from '../../shared/theme'
import { cityText } from './cities'
import { distanceText, placeName } from './places'

type Props = {
  location: NearbyLocation
  position?: Position
  /** The location was chosen from the list, which screen readers would go on reading. */
  takesFocus: boolean
}

/** Details of a location: address, opening hours, distance and directions. */
export function LocationCard({ location, position, takesFocus }: Props) {
  const { say } = useContext(MessageContext)
  const { city, openHours, mainImage } = location
  const directions = useRef<{ focus(): void } | null>(null)
  useEffect(() => {
    if (!takesFocus) return
    // Wait until the card is in its place: browsers scroll to what they focus.
    const timer = setTimeout(() => directions.current && focus.give(directions.current), DURATION)
    return () => clearTimeout(timer)
  }, [takesFocus])
  const openMaps = () =>
    links
      .directions(location)
      .catch(() => say({ icon: 'error', title: t('General.PleaseTryAgain') }))
  return (
    <Moving from={BELOW} at={{}} duration={DURATION} style={styles.card}>
      <ServerPicture path={mainImage} icon={MapPin} style={styles.picture} />
      <View style={styles.texts}>
        <AppText bold size="body" numberOfLines={1} color={ink.strong}>
          {placeName(location)}
        </AppText>
        <View style={styles.line}>
          <AppText>{cityText(city)}</AppText>
          <AppText color={ink.soft}>{distanceText(location, position)}</AppText>
        </View>
        <AppText size="note" color={ink.soft}>
          {openHours}
        </AppText>
      </View>
      <IconButton
        ref={(target) => void (directions.current = target)}
        of={Navigation}
        size={20}
        color={AppColors.white}
        fill={AppColors.white}
        label={`${t('Promotion.Directions')}, ${placeName(location)}`}
        onPress={() => void openMaps()}
        style={styles.directions}
      />
    </Moving>
  )
}

const DURATION = 250
const BELOW = { y: 60, opacity: 0 }
const PICTURE = ScreenWidth / 6

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    bottom: space.xxl,
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    gap: space.m,
    padding: space.m,
    backgroundColor: AppColors.white,
    ...smooth(20),
    ...raised,
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: 14 },
  texts: { flex: 1, justifyContent: 'center' },
  line: { flexDirection: 'row', gap: space.s },
  directions: {
    alignSelf: 'flex-end',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: AppColors.appBlue,
  },
})
