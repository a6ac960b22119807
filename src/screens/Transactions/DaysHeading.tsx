import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppText } from '../../shared/components/content/AppText'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { ink, space } from '../../shared/theme'

type Props = { title: string; onClear: () => void }

/** The heading above a statement's date fields, with a button that clears them. */
export const DaysHeading = ({ title, onClear }: Props) => (
  <View style={styles.line}>
    <AppText size="label" color={ink.soft}>
      {title}
    </AppText>
    <TextLink onPress={onClear}>{t('TransactionHistory.Clear')}</TextLink>
  </View>
)

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: space.m,
  },
})
