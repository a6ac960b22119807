import Crown from 'lucide/dist/esm/icons/crown.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { ink, space } from '../../shared/theme'

const GOLD = '#F5C66B'

/** The picture of all pro categories. */
export const ProArt = () => (
  <View style={styles.ground}>
    <Icon of={Crown} size={44} color={GOLD} />
    <AppText aria-hidden size="display" color={AppColors.white}>
      {t('Promotion.Pro')}
    </AppText>
  </View>
)

const styles = StyleSheet.create({
  ground: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    backgroundColor: ink.strong,
    backgroundImage: `linear-gradient(120deg, ${AppColors.outlineBlue}, ${ink.strong})`,
  },
})
