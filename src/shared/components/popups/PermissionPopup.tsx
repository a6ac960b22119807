import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { t } from '../../../i18n'
import { requestPermission } from '../../permissions'
import { layers } from '../../theme'
import { ModalCard } from './ModalCard'
import {
  PermissionPlaceHolder,
  type PermissionPlaceHolderProps,
} from '../pages/PermissionPlaceHolder'

type Props = PermissionPlaceHolderProps & { visible?: boolean }

/** A `PermissionPlaceHolder` over the whole screen. It requests the permission on mount, even while hidden. */
export function PermissionPopup({ visible = false, ...panel }: Props) {
  const ask = useEffectEvent(async () =>
    panel.onRefresh(await requestPermission[panel.permissionTypeValue]()),
  )
  useEffect(() => void ask(), [])
  return (
    <ModalCard full visible={visible} label={t('General.Permissions.Title')} layer={layers.sheet}>
      <View style={{ margin: 'auto' }}>
        <PermissionPlaceHolder {...panel} />
      </View>
    </ModalCard>
  )
}
