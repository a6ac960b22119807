import BadgePercent from 'lucide/dist/esm/icons/badge-percent.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { RarodoMerchant } from '../../services/rarodo'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { ForwardIcon, Icon } from '../../shared/components/content/Icon'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ink, space } from '../../shared/theme'
import { Logo } from './Logo'
import { nameOf, percentText } from './merchantTexts'

type Props = { merchant: RarodoMerchant; onPress: () => void }

export const MerchantRow = ({ merchant, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Logo path={merchant.image} />
    <View style={styles.texts}>
      <AppText bold size="body" color={ink.strong}>
        {nameOf(merchant)}
      </AppText>
      <AppText color={ink.soft}>{nameOf(merchant.category)}</AppText>
      <View style={styles.cashback}>
        <Icon of={BadgePercent} size={18} color={AppColors.green} />
        <AppText color={AppColors.green}>
          {`${percentText(merchant.cashback)} ${t('Promotion.CashbackD')}`}
        </AppText>
      </View>
    </View>
    <ForwardIcon />
  </Touchable>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.l,
    marginHorizontal: space.xl,
    paddingVertical: space.m,
    borderBottomWidth: 1,
    borderBottomColor: ink.hairline,
  },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 110, gap: 2 },
  cashback: { flexDirection: 'row', alignItems: 'center', gap: space.xs, marginTop: space.xs },
})
