import MapPin from 'lucide/dist/esm/icons/map-pin.mjs'
import Phone from 'lucide/dist/esm/icons/phone.mjs'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { links } from '../../platform/links'
import { AppColors } from '../../shared/colors'
import { AnnouncedText } from '../../shared/components/content/Announced'
import { AppText } from '../../shared/components/content/AppText'
import { Icon, type Drawing } from '../../shared/components/content/Icon'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ink, space } from '../../shared/theme'
import { useCopy } from '../../shared/useCopy'
import { ArtPage } from '../../shared/components/pages/ArtPage'
import { Logo } from './Logo'

/** An offer with the shop's contact details. */
export default function PromotionDetails({ navigation, route }: ScreenProps<'PromotionDetails'>) {
  const { name, description, extraImage, mobileNumber, address } = route.params.selectedItem
  const { isCopied, copy } = useCopy(mobileNumber)
  return (
    <ArtPage
      title={localized(name)}
      onBack={() => navigation.goBack()}
      logo={<Logo path={extraImage} />}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <AppText size="title" color={ink.strong}>
          {localized(name)}
        </AppText>
        <AppText size="body" color={ink.soft} style={styles.text}>
          {localized(description)}
        </AppText>
        {!!mobileNumber && (
          <Contact icon={Phone} label={t('Promotion.PhoneNumber')}>
            <Touchable
              role="link"
              onPress={() => void links.dial(mobileNumber).catch(() => {})}
              onLongPress={copy}
              hitSlop={12}
              style={styles.phone}
            >
              <AppText bold size="body" color={AppColors.outlineBlue}>
                {mobileNumber}
              </AppText>
            </Touchable>
            <AnnouncedText color={AppColors.green}>{isCopied && t('cards.toastMsg')}</AnnouncedText>
          </Contact>
        )}
        {!!localized(address) && (
          <Contact icon={MapPin} label={t('Promotion.Address')}>
            <AppText size="body" color={ink.strong} style={styles.fill}>
              {localized(address)}
            </AppText>
          </Contact>
        )}
      </ScrollView>
    </ArtPage>
  )
}

type ContactProps = { icon: Drawing; label: string; children: ReactNode }

const Contact = ({ icon, label, children }: ContactProps) => (
  <View style={styles.contact}>
    <Icon of={icon} size={22} color={AppColors.outlineBlue} />
    <View style={styles.fill}>
      <AppText size="note" color={ink.soft}>
        {label}
      </AppText>
      <View style={styles.value}>{children}</View>
    </View>
  </View>
)

const styles = StyleSheet.create({
  page: { padding: space.xl, paddingBottom: space.xxl },
  text: { marginTop: space.s, marginBottom: space.xl },
  contact: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    paddingVertical: space.l,
    borderTopWidth: 1,
    borderTopColor: ink.hairline,
  },
  fill: { flex: 1 },
  value: { flexDirection: 'row', gap: space.m },
  phone: { flexShrink: 1 },
})
