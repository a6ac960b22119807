import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { Following, Pages, usePages } from '../../shared/components/Pages'
import { Touchable } from '../../shared/components/Touchable'
import { ScreenWidth } from '../../shared/screen'
import { space } from '../../shared/theme'
import { RegionFlag } from './RegionFlag'
import type { Region } from './regions'

const SHARE = 0.25

type Props = { regions: Region[]; chosen: number; onChoose: (index: number) => void }

/** The region in the middle is the chosen one; a tap brings another there. */
export function RegionCarousel({ regions, chosen, onChoose }: Props) {
  const pages = usePages(SHARE)
  return (
    <View style={styles.row}>
      <Pages pages={pages} onRest={onChoose}>
        {regions.map(({ id, name }, index) => (
          <Following
            key={id}
            pages={pages}
            at={[index - 1, index, index + 1]}
            opacity={[0.4, 1, 0.4]}
            scale={[0.7, 1, 0.7]}
            style={styles.item}
          >
            <Touchable
              aria-pressed={index === chosen}
              onPress={() => {
                pages.go(index)
                onChoose(index)
              }}
              style={styles.region}
            >
              <View style={styles.flag}>
                <RegionFlag code={id} size={56} />
              </View>
              <AppText
                fontSize={13}
                lineHeight={18}
                numberOfLines={1}
                textAlign="center"
                color={AppColors.lightBlue}
              >
                {t(name)}
              </AppText>
            </Touchable>
          </Following>
        ))}
      </Pages>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { height: ScreenWidth * SHARE, marginVertical: space.m },
  item: { flex: 1 },
  region: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.xs },
  flag: { borderRadius: 999, borderWidth: 1, borderColor: AppColors.lightBlueBorder },
})
