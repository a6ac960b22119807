import Bell from 'lucide/dist/esm/icons/bell.mjs'
import Eye from 'lucide/dist/esm/icons/eye.mjs'
import EyeOff from 'lucide/dist/esm/icons/eye-off.mjs'
import { Platform, StyleSheet, View } from 'react-native'
import { HeaderArt } from '../../assets/svg/HeaderArt'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { useSafeAreaInsets } from '../../platform/safeArea'
import { AppColors } from '../../shared/colors'
import { Amount } from '../../shared/components/content/Amount'
import { AppText } from '../../shared/components/content/AppText'
import { PageName } from '../../shared/components/content/Heading'
import { Icon } from '../../shared/components/content/Icon'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { Scrolled, useScrolled, type useScroll } from '../../shared/components/pages/ScrollPage'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { space } from '../../shared/theme'
import { useLightStatusBar } from '../../shared/useLightStatusBar'
import { useBalance } from '../../shared/useBalance'
import { useAppSelector } from '../../store/store'
import { HeaderMainBox } from './HeaderMainBox'
import { getGreeting } from '../../shared/holder'
import { ProfilePicture } from './ProfilePicture'
import type { ServiceName } from './serviceTable'

/** Height of the header at the top of the page. `COMPACT` is its height on a scrolled page. */
export const FULL = 290
const COMPACT = 110
export const TRAVEL = FULL - COMPACT

const stageAt = (top: number) => (top <= 0 ? 'full' : top < TRAVEL ? 'between' : 'compact')

type Props = {
  scroll: ReturnType<typeof useScroll>
  notificationCount: string
  navigation: Navigation
  onService: (name: ServiceName) => void
}

/**
 * Browsers keep the whole header on a scrolled page too, unseen, for screen readers and the keyboard: they go
 * through a page in the order of the document. Phones' screen readers leave out what can't be seen.
 */
const isKept = Platform.OS === 'web'

/** Browsers scroll what is `hidden` to a control that gets the focus. Safari knows `clip` since version 16. */
const clip = isKept && CSS.supports('overflow', 'clip') ? ('clip' as 'hidden') : 'hidden'

/** Header over the top of the page, which shrinks while the page scrolls. */
export const HomeHeader = ({ scroll, notificationCount, navigation, onService }: Props) => {
  const stage = useScrolled(scroll, stageAt)
  const { top } = useSafeAreaInsets()
  useLightStatusBar()
  const paddingTop = Math.max(top, space.m) + space.xs
  return (
    <View style={styles.header}>
      <Scrolled scroll={scroll} at={[-5, 0, TRAVEL]} y={[5, 0, -TRAVEL]} style={styles.ground}>
        <View style={styles.art}>
          <HeaderArt />
        </View>
        {(stage !== 'compact' || isKept) && (
          <Scrolled
            isAtTop
            scroll={scroll}
            at={[0, TRAVEL * 0.6, TRAVEL]}
            opacity={[1, 0, 0]}
            y={[0, 0.6 * (TRAVEL - 100), TRAVEL - 100]}
            style={[styles.full, { paddingTop }, stage === 'compact' && styles.unseen]}
          >
            <View style={[styles.row, styles.top]}>
              {stage !== 'compact' && (
                <>
                  <ProfilePicture navigation={navigation} />
                  <Greeting />
                  <Notifications count={notificationCount} navigation={navigation} />
                </>
              )}
            </View>
            <Balance />
            <HeaderMainBox onPress={onService} />
          </Scrolled>
        )}
      </Scrolled>
      {stage !== 'full' && (
        <Scrolled
          scroll={scroll}
          at={[0, TRAVEL * 0.5, TRAVEL]}
          opacity={[0, 0, 1]}
          y={[-200, -60, 0]}
          style={[styles.compact, { paddingTop: top }]}
        >
          <View style={styles.row}>
            <ProfilePicture navigation={navigation} />
            <CompactTexts />
            <Notifications count={notificationCount} navigation={navigation} />
          </View>
        </Scrolled>
      )}
    </View>
  )
}

const useHolder = () => useAppSelector(({ userSettings }) => userSettings.UserSettings)

function Greeting() {
  const holder = useHolder()
  return (
    <AppText
      role="heading"
      size="body"
      numberOfLines={2}
      color={AppColors.white}
      style={styles.texts}
    >
      {holder.isLoggedIn && getGreeting(holder)}
    </AppText>
  )
}

function CompactTexts() {
  const holder = useHolder()
  const { lastBalance, isOld, isLoading, isShown } = useBalance()
  if (!holder.isLoggedIn) return <View style={styles.texts} />
  const isLast = isOld && isShown
  return (
    <View style={styles.texts}>
      {isLast && <PageName>{getGreeting(holder)}</PageName>}
      <AppText role={isLast ? undefined : 'heading'} numberOfLines={1} color={AppColors.white}>
        {isLast ? t('General.LastBalance') : getGreeting(holder)}
      </AppText>
      <Amount
        // A fixed amount, so that the number of stars doesn't give the balance away.
        fils={isShown ? lastBalance : 10_000}
        isLoading={isLoading}
        isHidden={!isShown}
        size="heading"
        color={AppColors.white}
      />
    </View>
  )
}

/** The balance. A tap hides or shows it. */
function Balance() {
  const { isLoggedIn } = useHolder()
  const { lastBalance, isOld, isLoading, isShown, toggle } = useBalance()
  return (
    <Touchable
      isOn={isShown}
      accessibilityHint={t(isShown ? 'General.HideBalance' : 'General.ShowBalance')}
      onPress={toggle}
      style={styles.balance}
    >
      <View style={styles.label}>
        <AppText color={AppColors.white}>
          {t(isOld ? 'General.LastBalance' : 'General.Balance')}:{' '}
        </AppText>
        <Icon of={isShown ? Eye : EyeOff} size={18} color={AppColors.white} />
      </View>
      {isLoggedIn && (
        <Amount
          fils={lastBalance}
          isLoading={isLoading}
          isHidden={!isShown}
          color={AppColors.white}
        />
      )}
    </Touchable>
  )
}

const Notifications = ({ count, navigation }: { count: string; navigation: Navigation }) => {
  const isNew = Number(count) > 0
  return (
    <View>
      <IconButton
        of={Bell}
        label={
          isNew ? `${t('Notification.Notification')}: ${count}` : t('Notification.Notification')
        }
        color={AppColors.white}
        onPress={() => navigation.navigate('NotificationStackScreen')}
        style={styles.bell}
      />
      {isNew && (
        <View aria-hidden style={styles.badge}>
          <AppText bold size="tiny" textAlign="center" color={AppColors.white}>
            {Number(count) > 99 ? '99+' : count}
          </AppText>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { height: FULL, pointerEvents: 'box-none' },
  ground: {
    height: FULL,
    overflow: clip,
    borderBottomStartRadius: 28,
    borderBottomEndRadius: 28,
    backgroundColor: AppColors.outlineBlue,
  },
  // Higher than the header, which hides the drawing's lower edge.
  art: { position: 'absolute', top: 0, start: 0, end: 0, height: FULL * 1.4 },
  full: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: space.xl,
    paddingBottom: space.l,
  },
  compact: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: COMPACT,
    justifyContent: 'center',
    paddingHorizontal: space.xl,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  // The height of the picture.
  top: { minHeight: 50 },
  unseen: { pointerEvents: 'none' },
  texts: { flex: 1 },
  balance: { alignSelf: 'flex-start', maxWidth: '100%' },
  label: { flexDirection: 'row', alignItems: 'center' },
  bell: { backgroundColor: 'rgba(255, 255, 255, 0.15)' },
  badge: {
    position: 'absolute',
    top: -4,
    end: -4,
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    paddingHorizontal: 4,
    justifyContent: 'center',
    pointerEvents: 'none',
    backgroundColor: AppColors.errorRed,
    borderWidth: 1,
    borderColor: AppColors.white,
  },
})
