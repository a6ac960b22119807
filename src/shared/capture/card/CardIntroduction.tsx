import { View } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { AppText } from '../../components/content/AppText'
import { VQButton } from '../../components/buttons/VQButton'
import { Sheet } from '../../components/popups/Sheet'
import { ink, space } from '../../theme'
import { CardArt } from './CardArt'
import type { Side } from './cardKinds'

type Props = { visible: boolean; side: Side; onClose: () => void }

const titles = {
  front: 'Registration.ScanFrontIDDocument',
  back: 'Registration.ScanBackIDDocument',
} as const

/** A sheet that says which side of the card is scanned next. */
export const CardIntroduction = ({ visible, side, onClose }: Props) => (
  <Sheet visible={visible} onClose={onClose} title={t(titles[side])}>
    <View style={{ alignItems: 'center', gap: space.xl, paddingVertical: space.xl }}>
      <CardArt side={side} width={180} color={AppColors.outlineBlue} />
      <AppText textAlign="center" size="label" color={ink.soft}>
        {t('Registration.KeepTheIDInside')}
      </AppText>
      <VQButton type="solid" title={t('Registration.GotIt')} onPress={onClose} />
    </View>
  </Sheet>
)
