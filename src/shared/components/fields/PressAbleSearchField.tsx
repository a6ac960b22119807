import Search from 'lucide/dist/esm/icons/search.mjs'
import type { StyleProp, ViewStyle } from 'react-native'
import { t } from '../../../i18n'
import { ink } from '../../theme'
import { AppText } from '../content/AppText'
import { Icon } from '../content/Icon'
import { searchStyles } from './SearchBox'
import { Touchable } from '../buttons/Touchable'

type Props = { onPress: () => void; style?: StyleProp<ViewStyle> }

/** A button that looks like a search field and opens the search screen. */
export const PressAbleSearchField = ({ onPress, style }: Props) => (
  <Touchable onPress={onPress} style={[searchStyles.box, { marginTop: 15 }, style]}>
    <Icon of={Search} size={20} color={ink.soft} />
    <AppText size="body" color={ink.soft} mh={10}>
      {t('DigitalVoucher.LookingFor')}
    </AppText>
  </Touchable>
)
