import Phone from 'lucide/dist/esm/icons/phone.mjs'
import { StyleSheet, View } from 'react-native'
import { Facebook, Instagram, LinkedIn, Twitter } from '../../assets/svg/socialArt'
import { t } from '../../i18n'
import { links } from '../../platform/links'
import { settings } from '../../settings'
import { AppColors } from '../../shared/colors'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { AnnouncedText } from '../../shared/components/content/Announced'
import { AppText } from '../../shared/components/content/AppText'
import { Heading } from '../../shared/components/content/Heading'
import { Icon } from '../../shared/components/content/Icon'
import { Panel } from '../../shared/components/content/Panel'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'
import { useCopy } from '../../shared/useCopy'
import { figure } from '../../utils/amounts'
import { call, careNumbers } from './careNumbers'

const accounts = [
  { name: 'Facebook', logo: Facebook, page: settings.FacebookPage },
  { name: 'Instagram', logo: Instagram, page: settings.InstagramPage },
  { name: 'Twitter', logo: Twitter, page: settings.TwitterPage },
  { name: 'LinkedIn', logo: LinkedIn, page: settings.LinkedInPage },
]

/** Phone numbers of the customer care, and social media accounts. */
export default function ContactUs() {
  return (
    <BaseScreen>
      <TobNavBar title={t('profile.ContactUs')} />
      <ScrollView contentContainerStyle={styles.page}>
        <Heading>{t('profile.MobileNumbers')}</Heading>
        <Panel>
          <CareNumber title={t('profile.VozaMemebers')} number={careNumbers.member} />
          <View style={styles.line} />
          <CareNumber title={t('profile.NonVozaMembers')} number={careNumbers.other} />
        </Panel>
        <Heading>{t('profile.SocialMediaAccounts')}</Heading>
        <View style={styles.accounts}>
          {accounts.map(({ name, logo: Logo, page }) => (
            <Touchable
              key={name}
              role="link"
              label={name}
              onPress={() => void links.open(page).catch(() => {})}
              style={styles.account}
            >
              <Logo />
            </Touchable>
          ))}
        </View>
      </ScrollView>
    </BaseScreen>
  )
}

/** A press calls the number, a long press copies it. */
function CareNumber({ title, number }: { title: string; number: string }) {
  const { isCopied, copy } = useCopy(number)
  return (
    <View style={styles.row}>
      <Touchable onPress={() => call(number)} onLongPress={copy} style={styles.number}>
        <Icon of={Phone} size={20} color={AppColors.outlineBlue} />
        <View style={{ flex: 1 }}>
          <AppText size="note" color={AppColors.textColor}>
            {title}
          </AppText>
          <AppText bold>{figure(number)}</AppText>
        </View>
      </Touchable>
      <AnnouncedText size="note">{isCopied && t('cards.toastMsg')}</AnnouncedText>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { padding: space.xl, gap: space.l },
  line: { height: 1, marginVertical: space.m, backgroundColor: AppColors.lightBlueBorder },
  row: { flexDirection: 'row', alignItems: 'center' },
  number: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: 44 },
  accounts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.l },
  account: {
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.outlineBlueV2,
  },
})
