import Hourglass from 'lucide/dist/esm/icons/hourglass.mjs'
import { View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { ModalCard } from '../../shared/components/ModalCard'
import { VQButton } from '../../shared/components/VQButton'
import { layers } from '../../shared/theme'
import type { HomePopupProps } from './CliqPopup'

/** Tells the holder of a new wallet to wait for its review. */
export const GeneralTempBasicWalletPopup = ({
  isModalVisible = false,
  toggleModal,
}: Omit<HomePopupProps, 'navigation'>) => (
  <ModalCard
    visible={isModalVisible}
    onClose={toggleModal}
    closeIcon="end"
    label={t('General.PendingApproval')}
    layer={layers.sheet}
  >
    <View style={{ alignItems: 'center' }}>
      <IconArt of={Hourglass} size={120} />
    </View>
    <AppText
      bold
      fontSize={18}
      textAlign="center"
      role="heading"
      color={AppColors.lightBlue}
      mt={20}
    >
      {t('General.PendingApproval')}
    </AppText>
    <AppText
      fontSize={14}
      lineHeight={21}
      textAlign="center"
      color={AppColors.textColor}
      mt={8}
      mb={24}
    >
      {t('General.PendingApprovalMsg')}
    </AppText>
    <VQButton type="solid" title={t('General.done')} onPress={toggleModal} />
  </ModalCard>
)
