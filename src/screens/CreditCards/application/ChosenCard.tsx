import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { AppText } from '../../../shared/components/content/AppText'
import { Panel } from '../../../shared/components/content/Panel'
import { ink, space } from '../../../shared/theme'
import { withCurrency } from '../../../utils/amounts'
import type { CardClass } from './cardClasses'
import { CardPicture } from './CardPicture'

/** The card that the applicant chose, with its limit in dinars. */
export const ChosenCard = ({ cardClass, limit }: { cardClass: CardClass; limit: string }) => (
  <Panel style={styles.box}>
    <CardPicture art={cardClass.art} width={96} />
    <View style={styles.texts}>
      <AppText size="body" bold color={ink.strong}>
        {t('CreditCardRequest.CardOfClass', { name: cardClass.name() })}
      </AppText>
      <AppText color={ink.soft}>{`${t('CreditCardRequest.Limit')} ${withCurrency(limit)}`}</AppText>
    </View>
  </Panel>
)

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  texts: { flex: 1, gap: space.xs },
})
