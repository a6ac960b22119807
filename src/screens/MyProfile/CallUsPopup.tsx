import Phone from 'lucide/dist/esm/icons/phone.mjs'
import { View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AppText } from '../../shared/components/content/AppText'
import { Heading } from '../../shared/components/content/Heading'
import { Icon } from '../../shared/components/content/Icon'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { space } from '../../shared/theme'
import { figure } from '../../utils/amounts'
import { call, careNumbers } from './careNumbers'

type Props = {
  visible?: boolean
  headerTitle?: string
  description?: string
  onClose: () => void
}

/** Pop-up with the two numbers of the customer care. */
export function CallUsPopup({ visible = false, headerTitle, description, onClose }: Props) {
  const button = (number: string) => (
    <VQButton
      type="outline"
      width="100%"
      title={figure(number)}
      icon={<Icon of={Phone} size={20} color={AppColors.outlineBlue} />}
      onPress={() => {
        onClose()
        call(number)
      }}
    />
  )
  return (
    <ModalCard visible={visible} onClose={onClose} hasCross label={headerTitle}>
      <View style={{ gap: space.m, alignItems: 'center' }}>
        {!!headerTitle && <Heading>{headerTitle}</Heading>}
        {!!description && <AppText textAlign="center">{description}</AppText>}
        {button(careNumbers.member)}
        <AppText color={AppColors.textColor}>{t('profile.or')}</AppText>
        {button(careNumbers.other)}
      </View>
    </ModalCard>
  )
}
