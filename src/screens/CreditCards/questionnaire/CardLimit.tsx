import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { AppColors } from '../../../shared/colors'
import { Slider } from '../../../shared/components/choices/Slider'
import { AppText } from '../../../shared/components/content/AppText'
import { ink } from '../../../shared/theme'
import { useDraftPage } from '../../../shared/useDraftPage'
import { withCurrency } from '../../../utils/amounts'
import type { RequestRoutes } from '../routes'
import { CardPage } from './CardPage'
import { cardOf } from './cards'
import { questionnaire } from './pages'

/** Asks for the limit of the chosen card. It starts at the highest. */
export function CardLimit({ navigation }: ScreenProps<'CardLimit', RequestRoutes>) {
  const page = useDraftPage(questionnaire, 'CardLimit')
  const { least, most } = cardOf(page.values.CardType)
  const limit = page.values.CardLimit || most
  const end = (title: string, value: number) => (
    <View>
      <AppText color={ink.soft}>{title}</AppText>
      <AppText color={ink.strong}>{withCurrency(String(value))}</AppText>
    </View>
  )
  return (
    <CardPage
      onBack={navigation.goBack}
      heading={t('CreditCards.setLimit')}
      button={t('General.Next')}
      onPress={() => {
        page.change({ CardLimit: limit })
        page.next()
      }}
    >
      <AppText size="display" textAlign="center" color={AppColors.outlineBlue}>
        {withCurrency(String(limit))}
      </AppText>
      <Slider
        label={t('CreditCards.setLimit')}
        value={limit}
        valueText={withCurrency(String(limit))}
        minimumValue={least}
        maximumValue={most}
        step={50}
        onValueChange={(CardLimit) => page.change({ CardLimit })}
      />
      <View style={styles.ends}>
        {end(t('CreditCards.MinLimit'), least)}
        {end(t('CreditCards.MaxLimit'), most)}
      </View>
    </CardPage>
  )
}

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
})
