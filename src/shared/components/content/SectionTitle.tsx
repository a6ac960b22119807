import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { space } from '../../theme'
import { AppText } from './AppText'
import { Heading } from './Heading'
import { Touchable } from '../buttons/Touchable'

type Props = { title: string; onViewAll?: () => void; linkText?: string }

/** The title of a section. `onViewAll` opens the full list. */
export const SectionTitle = ({ title, onViewAll, linkText = t('General.ViewAll') }: Props) => (
  <View style={styles.row}>
    <Heading>{title}</Heading>
    {onViewAll && (
      <Touchable role="link" label={`${linkText}: ${title}`} hitSlop={12} onPress={onViewAll}>
        <AppText bold color={AppColors.outlineBlue}>
          {linkText}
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
