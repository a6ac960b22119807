import ShieldX from 'lucide/dist/esm/icons/shield-x.mjs'
import { View } from 'react-native'
import { IconArt } from '../assets/svg/Art'
import { t } from '../i18n'
import { app } from '../platform/app'
import { device } from '../platform/device'
import { AppText } from '../shared/components/content/AppText'
import { ModalCard } from '../shared/components/popups/ModalCard'
import { VQButton } from '../shared/components/buttons/VQButton'
import { layers, space } from '../shared/theme'

/** Shown on a phone that fails the integrity checks. The holder can only close the app. */
export const IntegrityNotice = () => (
  <View style={{ alignItems: 'center' }}>
    <IconArt of={ShieldX} tone="red" />
    <AppText bold size="body" textAlign="center" mt={space.l} role="heading">
      {t('General.UnsafePhone')}
    </AppText>
    <AppText textAlign="center" mt={space.m} mb={space.xl}>
      {t('General.UnsafePhoneReason')}
    </AppText>
    {/* Apps on iPhones can't close themselves. */}
    {device.os === 'android' && (
      <VQButton type="solid" title={t('General.CloseTheApp')} onPress={app.exit} />
    )}
  </View>
)

export const IntegrityAlert = ({ visible }: { visible: boolean }) => (
  <ModalCard visible={visible} layer={layers.integrity} label={t('General.UnsafePhone')}>
    <IntegrityNotice />
  </ModalCard>
)
