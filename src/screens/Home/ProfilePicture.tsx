import { Image, StyleSheet } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { serverImage } from '../../shared/serverImage'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { useAppSelector } from '../../store/store'
import { getFirstLetters, nameOf } from './holder'

export function ProfilePicture({ navigation }: { navigation: Navigation }) {
  const holder = useAppSelector(({ userSettings }) => userSettings.UserSettings)
  const { mainImage } = holder
  return (
    <Touchable
      label={t('profile.MyProfile')}
      onPress={() => navigation.navigate('MyProfileStackScreen')}
      style={styles.circle}
    >
      {mainImage ? (
        <Image source={{ uri: serverImage(mainImage) }} style={styles.picture} />
      ) : (
        <AppText bold fontSize={17} color={AppColors.outlineBlue}>
          {getFirstLetters(nameOf(holder))}
        </AppText>
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  circle: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: AppColors.outlineBlueV2,
  },
  picture: { width: 50, height: 50 },
})
