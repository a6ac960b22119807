import ShieldX from 'lucide/dist/esm/icons/shield-x.mjs'
import { View } from 'react-native'
import { IconArt } from '../assets/svg/Art'
import { localized } from '../i18n'
import { app } from '../platform/app'
import { AppText } from '../shared/components/AppText'
import { ModalCard } from '../shared/components/ModalCard'
import { VQButton } from '../shared/components/VQButton'
import { layers, space } from '../shared/theme'

const texts = {
  title: { english: 'This phone is not safe', arabic: 'هذا الهاتف غير آمن' },
  body: {
    english:
      'To protect your money, Rudaza does not run on a phone with changed system protection or over a VPN.',
    arabic: 'لحماية أموالك، لا يعمل Rudaza على هاتف عُدّلت حماية نظامه أو عبر شبكة VPN.',
  },
  exit: { english: 'Close the app', arabic: 'إغلاق التطبيق' },
}

/** What a phone that fails the safety checks is told. The only way on is out. */
export const IntegrityNotice = () => (
  <View style={{ alignItems: 'center' }}>
    <IconArt of={ShieldX} tone="red" />
    <AppText bold caption textAlign="center" mt={space.l} role="heading">
      {localized(texts.title)}
    </AppText>
    <AppText fontSize={14} textAlign="center" mt={space.m} mb={space.xl}>
      {localized(texts.body)}
    </AppText>
    <VQButton type="solid" title={localized(texts.exit)} onPress={app.exit} />
  </View>
)

export const IntegrityAlert = ({ visible }: { visible: boolean }) => (
  <ModalCard visible={visible} layer={layers.integrity} label={localized(texts.title)}>
    <IntegrityNotice />
  </ModalCard>
)
