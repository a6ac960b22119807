import CircleCheck from 'lucide/dist/esm/icons/circle-check.mjs'
import Coins from 'lucide/dist/esm/icons/coins.mjs'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { EligibleCardOffer } from '../../../services/creditCardServices'
import { AppColors } from '../../../shared/colors'
import { Slider } from '../../../shared/components/choices/Slider'
import { AppText } from '../../../shared/components/content/AppText'
import { Heading } from '../../../shared/components/content/Heading'
import { Icon, type Drawing } from '../../../shared/components/content/Icon'
import { Panel } from '../../../shared/components/content/Panel'
import { ink, space } from '../../../shared/theme'
import { plainDinars, withCurrency, type Fils } from '../../../utils/amounts'
import { classByCode } from './cardClasses'

/** In fils. */
const LIMIT_STEP = 50_000

type Props = {
  offer: EligibleCardOffer
  /** Reduced fees, for customers on the operator's list. */
  isReduced: boolean
  limit: Fils
  onLimit: (limit: Fils) => void
}

/** Benefits and fees of a card, and a slider for its limit. */
export function OfferDetails({ offer, isReduced, limit, onLimit }: Props) {
  const { leastInstalment, annualFee, managementFee } = classByCode(offer.CardIDType)
  const kind = isReduced ? 'reduced' : 'normal'
  const { MinLimit, MaxLimit } = offer
  return (
    <View style={styles.boxes}>
      <Panel style={styles.box}>
        <Heading>{t('CreditCardRequest.Features')}</Heading>
        <Line>
          {t('CreditCardRequest.FlexibleInstallments')}
          <Strong>5%</Strong> {t('CreditCardRequest.of the consumed amount or').trimStart()}
          <Strong>{withCurrency(leastInstalment)}</Strong>
          {t('CreditCardRequest.PerMonth')}
        </Line>
        <Line>{t('CreditCardRequest.FullyShariah')}</Line>
        <Line>{t('CreditCardRequest.TakafulInsurance')}</Line>
        <Line>{t('CreditCardRequest.NoFees')}</Line>
        <Line>{t('CreditCardRequest.WithNoIssuance')}</Line>
      </Panel>
      <Panel style={styles.box}>
        <Heading>{t('CreditCardRequest.Fees')}</Heading>
        {annualFee[kind] ? (
          <Line of={Coins}>
            {t('CreditCardRequest.Annual Fees').trim()}:{' '}
            <Strong>{withCurrency(annualFee[kind])}</Strong>
          </Line>
        ) : (
          <Line of={Coins}>{t('CreditCardRequest.AnnualFees')}</Line>
        )}
        <Line of={Coins}>
          {t('CreditCardRequest.MonthlyManagementWhiteList')}
          <Strong>{withCurrency(managementFee[kind])}</Strong>
        </Line>
        <Line of={Coins}>{t('CreditCardRequest.MonthlyManagementFees')}</Line>
      </Panel>
      <Panel style={styles.box}>
        <Heading>{t('CreditCardRequest.CardLimit')}</Heading>
        <AppText size="display" textAlign="center" color={AppColors.outlineBlue}>
          {withCurrency(plainDinars(limit))}
        </AppText>
        <Slider
          label={t('CreditCardRequest.CardLimit')}
          value={limit}
          valueText={withCurrency(plainDinars(limit))}
          minimumValue={MinLimit}
          maximumValue={MaxLimit}
          step={LIMIT_STEP}
          onValueChange={onLimit}
        />
        <View style={styles.ends}>
          <AppText size="note" color={ink.soft}>
            {`${t('CreditCardRequest.Min')}: ${withCurrency(plainDinars(MinLimit))}`}
          </AppText>
          <AppText size="note" color={ink.soft}>
            {`${t('CreditCardRequest.Max')}: ${withCurrency(plainDinars(MaxLimit))}`}
          </AppText>
        </View>
      </Panel>
    </View>
  )
}

const Strong = ({ children }: { children: string }) => (
  <AppText bold color={ink.strong}>
    {children}
  </AppText>
)

const Line = ({ of = CircleCheck, children }: { of?: Drawing; children: ReactNode }) => (
  <View style={styles.line}>
    <Icon of={of} size={18} color={AppColors.appBlue} />
    <AppText color={ink.soft} style={styles.words}>
      {children}
    </AppText>
  </View>
)

const styles = StyleSheet.create({
  boxes: { gap: space.m, marginTop: space.xl },
  box: { gap: space.s },
  line: { flexDirection: 'row', gap: space.s },
  words: { flex: 1 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
})
