import { StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { BillerCategoryItem } from '../../services/billers'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { ChoiceCarousel } from '../../shared/components/choices/ChoiceCarousel'
import { Icon } from '../../shared/components/content/Icon'
import { ink, radius, smooth, space } from '../../shared/theme'
import { categoryIcons } from './categoryIcons'

const GROUNDS = [
  AppColors.VozaColor1,
  AppColors.VozaColor2,
  AppColors.VozaColor3,
  AppColors.VozaColor4,
]

type Props = {
  categories: BillerCategoryItem[]
  /** The `requestId` of the chosen category. */
  chosen?: string
  onChoose: (requestId: string) => void
}

export const CategoryRow = ({ categories, chosen, onChoose }: Props) => (
  <View style={styles.row}>
    <ChoiceCarousel
      label={t('Bills.SelectBillerCategory')}
      share={0.3}
      chosen={chosen}
      onChoose={onChoose}
    >
      {categories.map(({ requestId, code, name }, index) => {
        const icon = categoryIcons[code]
        return (
          <View
            key={requestId}
            style={[styles.card, { backgroundColor: GROUNDS[index % GROUNDS.length] }]}
          >
            {icon && <Icon of={icon} size={25} />}
            <AppText bold size="note" numberOfLines={3} textAlign="center" color={ink.strong}>
              {localized(name)}
            </AppText>
          </View>
        )
      })}
    </ChoiceCarousel>
  </View>
)

const styles = StyleSheet.create({
  row: { marginVertical: space.l },
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    padding: space.s,
    ...smooth(radius.card),
  },
})
