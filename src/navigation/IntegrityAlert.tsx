import ShieldX from 'lucide/dist/esm/icons/shield-x.mjs'
import { View } from 'react-native'
import { IconArt } from '../assets/svg/Art'
import { t } from '../i18n'
import { app } from '../platform/app'
import { device } from '../platform/device'
import type { IntegrityIssue } from '../platform/integrity/types'
import { AppText } from '../shared/components/content/AppText'
import { ModalCard } from '../shared/components/popups/ModalCard'
import { VQButton } from '../shared/components/buttons/VQButton'
import { layers, space } from '../shared/theme'

/** A server key that is none of the build's says nothing about the phone. */
const titleOf = (issue?: IntegrityIssue) =>
  t(issue === 'pinning' ? 'General.UnsafeServer' : 'General.UnsafePhone')

type Props = { issue?: IntegrityIssue }

/** Shown when an integrity check has failed. The holder can only close the app. */
export const IntegrityNotice = ({ issue }: Props) => (
  <View style={{ alignItems: 'center' }}>
    <IconArt of={ShieldX} tone="red" />
    <AppText bold size="body" textAlign="center" mt={space.l} role="heading">
      {titleOf(issue)}
    </AppText>
    <AppText textAlign="center" mt={space.m} mb={space.xl}>
      {t(issue === 'pinning' ? 'General.UnsafeServerReason' : 'General.UnsafePhoneReason')}
    </AppText>
    {/* Apps on iPhones can't close themselves. */}
    {device.os === 'android' && (
      <VQButton type="solid" title={t('General.CloseTheApp')} onPress={app.exit} />
    )}
  </View>
)

export const IntegrityAlert = ({ issue }: Props) => (
  <ModalCard visible={!!issue} layer={layers.integrity} label={titleOf(issue)}>
    <IntegrityNotice issue={issue} />
  </ModalCard>
)
