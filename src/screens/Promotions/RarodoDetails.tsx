import BadgePercent from 'lucide/dist/esm/icons/badge-percent.mjs'
import FileText from 'lucide/dist/esm/icons/file-text.mjs'
import Navigation from 'lucide/dist/esm/icons/navigation.mjs'
import Phone from 'lucide/dist/esm/icons/phone.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { links } from '../../platform/links'
import type { Position } from '../../platform/location/types'
import { settings } from '../../settings'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { ListItem } from '../../shared/components/lists/ListItem'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { TermsAndConditionsSheet } from '../../shared/components/popups/TermsAndConditionsSheet'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ink, smooth, space } from '../../shared/theme'
import { ArtPage } from '../../shared/components/pages/ArtPage'
import { Logo } from './Logo'
import { nameOf, percentText } from './merchantTexts'

const showOnMap = ({ latitude, longitude }: Position) =>
  void links.open(`${settings.MapSearchPage}?api=1&query=${latitude},${longitude}`).catch(() => {})

/** A merchant that gives cashback, and its branches. */
export default function RarodoDetails({ navigation, route }: ScreenProps<'RarodoDetails'>) {
  const { RarodoData: merchant, RarodoImage } = route.params
  const [isReading, setReading] = useState(false)
  return (
    <ArtPage
      title={nameOf(merchant)}
      onBack={() => navigation.goBack()}
      logo={<Logo path={RarodoImage} />}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <AppText size="title" textAlign="center" color={ink.strong}>
          {nameOf(merchant)}
        </AppText>
        <AppText textAlign="center" color={ink.soft}>
          {nameOf(merchant.category)}
        </AppText>
        <View style={styles.cashback}>
          <Icon of={BadgePercent} color={AppColors.green} />
          <AppText size="subtitle" color={AppColors.green}>
            {percentText(merchant.cashback)}
          </AppText>
        </View>

        <View style={styles.heading}>
          <AppText bold size="body" color={ink.strong} style={styles.fill}>
            {t('Promotion.Branches')}
          </AppText>
          {!!merchant.phone && (
            <IconButton
              of={Phone}
              size={20}
              color={AppColors.outlineBlue}
              label={`${t('Promotion.PhoneNumber')} ${merchant.phone}`}
              onPress={() => void links.dial(merchant.phone).catch(() => {})}
            />
          )}
        </View>
        <View style={styles.branches}>
          {merchant.branches.map((branch, index) => (
            <Touchable key={index} onPress={() => showOnMap(branch.address)} style={styles.branch}>
              <Logo path={RarodoImage} size={65} />
              <AppText numberOfLines={1} color={ink.strong}>
                {nameOf(branch)}
              </AppText>
              <View style={styles.directions}>
                <Icon of={Navigation} size={14} color={AppColors.outlineBlue} />
                <AppText size="note" color={AppColors.outlineBlue}>
                  {t('Promotion.Directions')}
                </AppText>
              </View>
            </Touchable>
          ))}
        </View>

        <ListItem icon={FileText} title={t('Promotion.Terms')} onPress={() => setReading(true)} />
      </ScrollView>
      <TermsAndConditionsSheet
        screenName="Rarodo"
        screenType="1=>TermsAndConditions"
        visible={isReading}
        onClose={() => setReading(!isReading)}
      />
    </ArtPage>
  )
}

const styles = StyleSheet.create({
  page: { padding: space.xl, paddingBottom: space.xxl },
  cashback: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    marginTop: space.m,
  },
  heading: { flexDirection: 'row', alignItems: 'center', marginTop: space.l },
  fill: { flex: 1 },
  branches: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m, marginVertical: space.m },
  branch: {
    flexBasis: '40%',
    flexGrow: 1,
    maxWidth: '48%',
    alignItems: 'center',
    gap: space.s,
    padding: space.m,
    borderWidth: 1,
    borderColor: ink.hairline,
    ...smooth(16),
  },
  directions: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
})
