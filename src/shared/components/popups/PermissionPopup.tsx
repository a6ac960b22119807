import { View } from 'react-native'
import { t } from '../../../i18n'
import { layers } from '../../theme'
import { ModalCard } from './ModalCard'
import {
  PermissionPlaceHolder,
  type PermissionPlaceHolderProps,
} from '../pages/PermissionPlaceHolder'

type Props = PermissionPlaceHolderProps & { visible?: boolean }

/** A `PermissionPlaceHolder` over the whole screen. */
export const PermissionPopup = ({ visible = false, ...panel }: Props) => (
  <ModalCard full visible={visible} label={t('General.Permissions.Title')} layer={layers.sheet}>
    <View style={{ margin: 'auto' }}>
      <PermissionPlaceHolder {...panel} />
    </View>
  </ModalCard>
)
