import BadgePercent from 'lucide/dist/esm/icons/badge-percent.mjs'
import { StyleSheet } from 'react-native'
import type { Navigation } from '../../navigation/routes'
import { ServerPicture } from '../../shared/components/content/ServerPicture'
import { CategoryList } from './CategoryList'

/** The ordinary offers, which need no pro card. */
export const OffersTab = ({ navigation }: { navigation: Pick<Navigation, 'navigate'> }) => (
  <CategoryList
    navigation={navigation}
    isPro={false}
    pictureOf={({ mainImage }) => (
      <ServerPicture path={mainImage} icon={BadgePercent} style={styles.fill} />
    )}
  />
)

const styles = StyleSheet.create({ fill: { flex: 1 } })
