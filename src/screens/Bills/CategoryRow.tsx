import { StyleSheet, View } from 'react-native'
import { localized } from '../../i18n'
import type { BillerCategoryItem } from '../../services/billers'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { Icon } from '../../shared/components/Icon'
import { Following, Pages, usePages } from '../../shared/components/Pages'
import { Touchable } from '../../shared/components/Touchable'
import { ScreenWidth } from '../../shared/screen'
import { radius, smooth, space } from '../../shared/theme'
import { categoryIcons } from './categoryIcons'

const SHARE = 0.3
const WIDTH = ScreenWidth * SHARE
const GROUNDS = [
  AppColors.VozaColor1,
  AppColors.VozaColor2,
  AppColors.VozaColor3,
  AppColors.VozaColor4,
]

type Props = {
  categories: BillerCategoryItem[]
  /** Which of them stands in the middle. */
  current: number
  onRest: (index: number) => void
}

/** The kinds of billers, to be pulled to the middle or pressed there. */
export function CategoryRow({ categories, current, onRest }: Props) {
  const pages = usePages(SHARE)
  return (
    <View style={styles.row}>
      <Pages pages={pages} onRest={onRest}>
        {categories.map(({ id, code, name }, index) => {
          const icon = categoryIcons[code]
          return (
            <Following
              key={id}
              pages={pages}
              at={[index - 1, index, index + 1]}
              opacity={[0.4, 1, 0.4]}
              scale={[0.7, 1, 0.7]}
              style={styles.place}
            >
              <Touchable
                aria-pressed={index === current}
                onPress={() => pages.go(index)}
                style={[styles.card, { backgroundColor: GROUNDS[index % GROUNDS.length] }]}
              >
                {icon && <Icon of={icon} size={25} />}
                <AppText
                  bold
                  fontSize={13}
                  lineHeight={18}
                  numberOfLines={3}
                  textAlign="center"
                  color={AppColors.lightBlue}
                >
                  {localized(name)}
                </AppText>
              </Touchable>
            </Following>
          )
        })}
      </Pages>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { height: WIDTH, marginVertical: space.l },
  place: { width: WIDTH, height: WIDTH },
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    padding: space.s,
    ...smooth(radius.card),
  },
})
