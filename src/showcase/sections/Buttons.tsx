import Plus from 'lucide/dist/esm/icons/plus.mjs'
import { View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { Icon } from '../../shared/components/content/Icon'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, space } from '../../shared/theme'
import { State } from '../State'

export function Buttons() {
  const title = t('NewRegistration.Confirm')
  const plus = <Icon of={Plus} size={20} color={AppColors.white} />
  return (
    <>
      <State name="VQButton: solid, outline, clear, raised">
        <View style={{ gap: space.m }}>
          <VQButton type="solid" title={title} />
          <VQButton type="outline" title={title} />
          <VQButton type="clear" title={title} />
          <VQButton type="solid" title={title} icon={plus} shadow />
        </View>
      </State>
      <State name="disabled, loading">
        <View style={{ gap: space.m }}>
          <VQButton type="solid" title={title} disabled />
          <VQButton type="solid" title={title} loading />
        </View>
      </State>
      <State name="isOnDark">
        <View style={{ padding: space.l, borderRadius: 16, backgroundColor: ink.strong }}>
          <VQButton type="outline" isOnDark title={title} />
        </View>
      </State>
      <State name="IconButton">
        <IconButton of={Plus} label={title} />
      </State>
    </>
  )
}
