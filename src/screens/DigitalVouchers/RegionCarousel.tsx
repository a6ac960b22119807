import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppText } from '../../shared/components/content/AppText'
import { ChoiceCarousel } from '../../shared/components/choices/ChoiceCarousel'
import { ink, space } from '../../shared/theme'
import { RegionFlag } from './RegionFlag'
import type { Region } from './regions'

type Props = { regions: Region[]; chosen?: string; onChoose: (id: string) => void }

/** Chooses the region in which vouchers are valid. */
export const RegionCarousel = ({ regions, chosen, onChoose }: Props) => (
  <View style={styles.row}>
    <ChoiceCarousel
      label={t('DigitalVoucher.Region')}
      share={0.25}
      chosen={chosen}
      onChoose={onChoose}
    >
      {regions.map(({ id, name }) => (
        <View key={id} style={styles.region}>
          <View style={styles.flag}>
            <RegionFlag code={id} size={56} />
          </View>
          <AppText size="note" numberOfLines={1} textAlign="center" color={ink.strong}>
            {t(name)}
          </AppText>
        </View>
      ))}
    </ChoiceCarousel>
  </View>
)

const styles = StyleSheet.create({
  row: { marginVertical: space.m },
  region: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.xs },
  flag: { borderRadius: 999, borderWidth: 1, borderColor: ink.hairline },
})
