import BookText from 'lucide/dist/esm/icons/book-text.mjs'
import CircleAlert from 'lucide/dist/esm/icons/circle-exclamation-point.mjs'
import CircleUserRound from 'lucide/dist/esm/icons/circle-user-round.mjs'
import FileText from 'lucide/dist/esm/icons/file-text.mjs'
import Gauge from 'lucide/dist/esm/icons/gauge.mjs'
import IdCard from 'lucide/dist/esm/icons/id-card.mjs'
import InboxIcon from 'lucide/dist/esm/icons/inbox.mjs'
import Info from 'lucide/dist/esm/icons/info.mjs'
import LogOut from 'lucide/dist/esm/icons/log-out.mjs'
import MapPin from 'lucide/dist/esm/icons/map-pin.mjs'
import Phone from 'lucide/dist/esm/icons/phone.mjs'
import SettingsIcon from 'lucide/dist/esm/icons/settings.mjs'
import ShieldCheck from 'lucide/dist/esm/icons/shield-check.mjs'
import Zap from 'lucide/dist/esm/icons/zap.mjs'
import { useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { device } from '../../platform/device'
import { useSession } from '../../session/useSession'
import { AppColors } from '../../shared/colors'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AppText } from '../../shared/components/content/AppText'
import { ForwardIcon, Icon } from '../../shared/components/content/Icon'
import { ListItem } from '../../shared/components/lists/ListItem'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { DisableView } from '../../shared/components/pages/DisableView'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { ink, space } from '../../shared/theme'
import { useAppSelector } from '../../store/store'
import { UpdateOffer } from '../update/UpdateOffer'
import { KycBadge } from './KycBadge'
import { MenuGroup } from './MenuGroup'
import { ProfileHeader } from './ProfileHeader'
import type { ProfileStackRoutes } from './routes'

/** Menu with the holder's data, settings, CliQ and help. */
export default function MyProfile({ navigation }: ScreenProps<'MyProfile', ProfileStackRoutes>) {
  const { IsActive, UpgradeStatus } = useAppSelector(
    ({ userSettings }) => userSettings.UserSettings,
  )
  const { confirm } = useContext(MessageContext)
  const { logOut } = useSession()
  const [refusedType, setRefusedType] = useState<'updateKYC' | 'transfer'>()

  /** For a wallet under review, shows a notice instead of opening the holder's data or CliQ. */
  const ifActive = (open: () => void, kind: 'updateKYC' | 'transfer') => () =>
    IsActive ? open() : setRefusedType(kind)
  const to =
    (
      route:
        | 'MyAccount'
        | 'Settings'
        | 'ContactUs'
        | 'ListOfChargeAndLimits'
        | 'AboutUs'
        | 'PrivacyPolicy'
        | 'TermsAndConditions'
        | 'ApplicationTermsAndConditions',
    ) =>
    () =>
      navigation.navigate(route)

  return (
    <BaseScreen>
      <TobNavBar title={t('profile.title')} />
      <ScrollView contentContainerStyle={styles.page}>
        <ProfileHeader />
        <MenuGroup title={t('profile.account')}>
          <ListItem
            icon={IdCard}
            title={t('profile.MyProfile')}
            right={<KycBadge />}
            onPress={ifActive(
              () => navigation.navigate('UpdateKycFlow', { screen: 'PersonalInformationV1' }),
              'updateKYC',
            )}
          />
          <ListItem
            icon={Zap}
            title={t('profile.Cliq')}
            onPress={ifActive(() => navigation.navigate('Cliq'), 'transfer')}
          />
          <ListItem
            icon={CircleUserRound}
            title={t('profile.MyAccount')}
            onPress={to('MyAccount')}
          />
          <ListItem
            icon={InboxIcon}
            title={t('ZUZLimitProfile.Inbox')}
            right={
              UpgradeStatus === '3' && (
                <View style={styles.end}>
                  <View role="img" aria-label={t('ZUZLimitProfile.UploadDocuments')}>
                    <Icon of={CircleAlert} size={20} color={AppColors.errorRed} />
                  </View>
                  <ForwardIcon />
                </View>
              )
            }
            onPress={() => navigation.navigate('Inbox')}
          />
        </MenuGroup>
        <MenuGroup title={t('profile.General')}>
          <ListItem icon={SettingsIcon} title={t('profile.Settings')} onPress={to('Settings')} />
          <ListItem icon={Phone} title={t('profile.ContactUs')} onPress={to('ContactUs')} />
          <ListItem
            icon={Gauge}
            title={t('profile.ChargeLimits')}
            onPress={to('ListOfChargeAndLimits')}
          />
          <ListItem icon={Info} title={t('profile.AboutUs')} onPress={to('AboutUs')} />
          <ListItem
            icon={MapPin}
            title={t('NearBy.Home')}
            onPress={() => navigation.navigate('Nearby')}
          />
        </MenuGroup>
        <MenuGroup title={t('profile.Terms')}>
          <ListItem
            icon={ShieldCheck}
            title={t('profile.PrivacyPolicy')}
            onPress={to('PrivacyPolicy')}
          />
          <ListItem
            icon={FileText}
            title={t('profile.WalletTermsandConditons')}
            onPress={to('TermsAndConditions')}
          />
          <ListItem
            icon={BookText}
            title={t('profile.ApplicationTermsandConditons')}
            onPress={to('ApplicationTermsAndConditions')}
          />
        </MenuGroup>
        <View style={styles.out}>
          <VQButton
            type="solid"
            title={t('profile.LogOut').trim()}
            icon={<Icon of={LogOut} size={20} color={AppColors.white} />}
            onPress={() =>
              confirm({
                icon: 'reject',
                title: t('profile.LogOut').trim(),
                text: t('profile.logOutDes'),
                button: t('profile.Yes'),
                onPress: () => void logOut(),
              })
            }
          />
        </View>
        <AppText size="note" textAlign="center" color={ink.soft}>
          {`${t('profile.Version')} ${device.appVersion} (${device.buildNumber})`}
        </AppText>
      </ScrollView>
      <UpdateOffer />
      <DisableView
        visible={!!refusedType}
        type={refusedType}
        textTitle={refusedType === 'updateKYC' ? refusedType : undefined}
        onClose={() => setRefusedType(undefined)}
      />
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  page: { paddingBottom: space.xxl },
  end: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  out: { marginHorizontal: space.xl, marginBottom: space.l },
})
