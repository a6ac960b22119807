import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { device } from '../../platform/device'
import { links } from '../../platform/links'
import { Path, Rect } from '../../platform/svg'
import { openAppStore } from '../../services/openAppStore'
import { settings } from '../../settings'
import { AppColors } from '../../shared/colors'
import { ink } from '../../shared/theme'
import { AppText } from '../../shared/components/content/AppText'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ScreenHeight, ScreenWidth } from '../../shared/screen'
import { Hills } from '../../assets/svg/Hills'
import { SlideArt } from '../../assets/svg/SlideArt'

const openStore = () => {
  if (device.os === 'ios') void links.open(settings.AppStorePageUS).catch(() => {})
  else void openAppStore()
}

/** Shown if the server doesn't support the installed version any more. Its only button opens the app store. */
export default function ForceUpdateNowScreen() {
  return (
    <View style={styles.page}>
      <View style={styles.picture}>
        <Hills width={3 * ScreenWidth} height={ScreenHeight} />
      </View>
      <SlideArt>
        <Rect x={78} y={20} width={84} height={160} rx={18} fill={AppColors.white} />
        <Rect x={85} y={27} width={70} height={146} rx={12} fill={ink.tint} />
        <Path
          d="M120 64v56M98 100l22 22 22-22M100 142h40"
          stroke={AppColors.appBlue}
          strokeWidth={9}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </SlideArt>
      <View style={styles.texts}>
        <AppText size="subtitle" textAlign="center" color={AppColors.white} role="heading">
          {t('General.ForceUpdateTitle')}
        </AppText>
        <AppText textAlign="center" color={AppColors.smoke} mt={12} mb={28}>
          {t('General.ForceUpdateDesc')}
        </AppText>
        <VQButton type="solid" title={t('General.Update')} onPress={openStore} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#001C45',
    overflow: 'hidden',
  },
  picture: { position: 'absolute', top: 0, left: 0, opacity: 0.6 },
  texts: { width: '100%', marginTop: ScreenHeight * 0.1, paddingHorizontal: 32 },
})
