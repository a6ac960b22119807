import InboxIcon from 'lucide/dist/esm/icons/inbox.mjs'
import FileUp from 'lucide/dist/esm/icons/file-up.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { ListItem } from '../../shared/components/lists/ListItem'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Notice } from '../../shared/components/pages/Notice'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'
import { useAppSelector } from '../../store/store'

/** Requests from the operator that the holder must answer to get a higher limit profile. */
export default function Inbox({ navigation }: ScreenProps<'Inbox'>) {
  const wantsDocuments = useAppSelector(
    ({ userSettings }) => String(userSettings.UserSettings.UpgradeStatus) === '3',
  )
  return (
    <BaseScreen>
      <TobNavBar title={t('ZUZLimitProfile.Inbox')} />
      <ScrollView contentContainerStyle={{ flexGrow: 1, paddingVertical: space.s }}>
        {wantsDocuments ? (
          <ListItem
            icon={FileUp}
            title={t('ZUZLimitProfile.UpgradeLimitProfile')}
            onPress={() => navigation.navigate('UplodeSupportDocument')}
            style={{ marginHorizontal: space.xl }}
          />
        ) : (
          <Notice
            fills
            art={<IconArt of={InboxIcon} size={140} />}
            heading={t('ZUZLimitProfile.NoMessages')}
            text={t('ZUZLimitProfile.YourInboxIsCurrentlyEmpty')}
          />
        )}
      </ScrollView>
    </BaseScreen>
  )
}
