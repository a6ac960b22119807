import Pencil from 'lucide/dist/esm/icons/pencil.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { uploadAvatar } from '../../services/uploadFile'
import { AppColors } from '../../shared/colors'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { HolderPicture } from '../../shared/components/people/HolderPicture'
import { CameraOptions } from '../../shared/components/popups/CameraOptions'
import { nameOf } from '../../shared/holder'
import { ink, space } from '../../shared/theme'
import { useStep } from '../../shared/useStep'
import type { UserSettings } from '../../store/accountSlices'
import { changeHolder, useAppSelector } from '../../store/store'
import { joinedAgo } from './joined'

function shortName(holder: UserSettings) {
  const names = nameOf(holder)?.split(' ').filter(Boolean) ?? []
  return [names[0], names.at(-1)].join(' ').toLowerCase()
}

/** The holder's name, picture and time since the registration. A press on the picture changes it. */
export function ProfileHeader() {
  const holder = useAppSelector(({ userSettings }) => userSettings.UserSettings)
  const [isChoosing, setChoosing] = useState(false)
  const { run } = useStep()

  const upload = (uri: string) =>
    run(async ({ ask }) => {
      changeHolder({ mainImage: await ask(uploadAvatar(uri, holder.walletId ?? '')) })
    })

  return (
    <View style={styles.header}>
      <Touchable label={t('profile.camera')} onPress={() => setChoosing(true)}>
        <HolderPicture size={72} />
        <View style={styles.mark}>
          <Icon of={Pencil} size={13} color={AppColors.white} />
        </View>
      </Touchable>
      <View style={styles.texts}>
        {holder.isLoggedIn && (
          <>
            <AppText size="subtitle" color={ink.strong} style={styles.name}>
              {shortName(holder)}
            </AppText>
            <AppText size="label" color={ink.soft}>
              {holder.walletId}
            </AppText>
          </>
        )}
        <AppText size="note" color={ink.soft}>
          {`${t('profile.Joined').trim()} ${joinedAgo(holder.registrationDate)}`}
        </AppText>
      </View>
      <CameraOptions
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        onButtonPress={({ uri }) => void (uri && upload(uri))}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    paddingHorizontal: space.xl,
    paddingVertical: space.l,
  },
  texts: { flex: 1, gap: 2 },
  name: { textTransform: 'capitalize' },
  mark: {
    position: 'absolute',
    bottom: 0,
    end: -2,
    width: 26,
    height: 26,
    borderRadius: 13,
    borderWidth: 2,
    borderColor: AppColors.white,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.outlineBlue,
  },
})
