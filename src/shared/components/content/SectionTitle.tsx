import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { space } from '../../theme'
import { AppText } from './AppText'
import { Heading } from './Heading'
import { Touchable } from '../buttons/Touchable'

/** The title of a section. `onViewAll` opens the full list. */
export const SectionTitle = ({ title, onViewAll }: { title: string; onViewAll?: () => void }) => (
  <View style={styles.row}>
    <Heading>{title}</Heading>
    {onViewAll && (
      <Touchable
        role="link"
        label={`${t('General.ViewAll')}: ${title}`}
        hitSlop={12}
        onPress={onViewAll}
      >
        <AppText bold color={AppColors.outlineBlue}>
          {t('General.ViewAll')}
        </AppText>
      </Touchable>
    )}
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.xl,
    marginBottom: space.m,
  },
})
