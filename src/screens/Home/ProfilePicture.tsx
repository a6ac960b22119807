import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { HolderPicture } from '../../shared/components/people/HolderPicture'

export const ProfilePicture = ({ navigation }: { navigation: Navigation }) => (
  <Touchable
    label={t('profile.MyProfile')}
    onPress={() => navigation.navigate('MyProfileStackScreen')}
  >
    <HolderPicture size={50} />
  </Touchable>
)
