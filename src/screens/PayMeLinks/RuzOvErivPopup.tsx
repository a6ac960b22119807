import { StyleSheet, View } from 'react-native'
import { messageArt } from '../../assets/svg/messageArt'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { CopyButton } from '../../shared/components/buttons/CopyButton'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { Notice } from '../../shared/components/pages/Notice'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, layers, smooth, space } from '../../shared/theme'

type Props = {
  visible?: boolean
  onClose: () => void
  referenceNumber?: string
  link?: string
  onButtonPress?: () => void
}

/** Shows a new payment link, with a button that copies it. */
export function RuzOvErivPopup({
  visible = false,
  onClose,
  referenceNumber,
  link,
  onButtonPress,
}: Props) {
  const Picture = messageArt.success
  return (
    <ModalCard
      visible={visible}
      label={t('RuzOvEriv.SuccessTitle')}
      layer={layers.sheet}
      onClose={onClose}
    >
      <Notice
        isCard
        art={<Picture />}
        heading={t('RuzOvEriv.SuccessTitle')}
        text={t('RuzOvEriv.SuccessMessage')}
      >
        {!!referenceNumber && (
          <AppText textAlign="center" color={ink.soft}>
            {t('RuzOvEriv.Reference')}: {referenceNumber}
          </AppText>
        )}
        {!!link && (
          <View>
            <AppText size="note" color={ink.soft} mb={space.xs}>
              {t('RuzOvEriv.CopyLink')}
            </AppText>
            <View style={styles.link}>
              <AppText numberOfLines={1} style={styles.address}>
                {link}
              </AppText>
              <CopyButton text={link} />
            </View>
          </View>
        )}
        <VQButton
          type="solid"
          title={t('General.done')}
          onPress={() => {
            onClose()
            onButtonPress?.()
          }}
        />
      </Notice>
    </ModalCard>
  )
}

const styles = StyleSheet.create({
  link: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderColor: AppColors.borderGray,
    ...smooth(10),
  },
  address: { flex: 1 },
})
