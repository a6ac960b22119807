import Copy from 'lucide/dist/esm/icons/copy.mjs'
import Plus from 'lucide/dist/esm/icons/plus.mjs'
import CalendarClock from 'lucide/dist/esm/icons/calendar-clock.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { nfc } from '../../platform/nfc'
import { CardsInfo, type CardKind, type CardRecord } from '../../services/cards'
import { getPhoneCard } from '../../services/tapToPay'
import { AboveKeyboard } from '../../shared/components/pages/AboveKeyboard'
import { AppColors } from '../../shared/colors'
import { Announced } from '../../shared/components/content/Announced'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Icon } from '../../shared/components/content/Icon'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { ScrollPage, useScroll, useScrolled } from '../../shared/components/pages/ScrollPage'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { ink, radius, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useCardApplication } from '../../shared/useCardApplication'
import { useCopy } from '../../shared/useCopy'
import { cardId } from '../../store/cardId'
import { GetCardFont } from '../../utils/fonts'
import { fetchCreditCardRequestInfo } from '../../store/cardSlices'
import { AddCardOptions } from './AddCardOptions'
import { Badge } from './Badge'
import { CardDeck } from './CardDeck'
import { useSelectedCard } from './useSelectedCard'
import { CardDetails } from './CardDetails'
import { CreditCardDetails, type CreditTab } from './CreditCardDetails'
import { grouped, useCardSize } from './CardFace'
import { isExpiring } from './expiry'
import type { LimitPeriod } from './limits'
import { CheckProgramID } from './programs'
import type { CardStackRoutes } from './routes'

type Props = { kind: CardKind; cards: CardRecord[]; navigation: Navigation<CardStackRoutes> }

const COPIED_NOTICE_MS = 3000

/** Carousel of the holder's cards, with the details and actions of the selected card below. */
export function CardsViewComponent({ kind, cards, navigation }: Props) {
  const isCredit = kind === 'CreditCard'
  const { selected, onSelect, ...deck } = useSelectedCard(cards)
  const card = deck.card!
  const arts = useAnswer(CardsInfo).data
  const phone = useAnswer(getPhoneCard, card.CardNumber, { isReady: !isCredit && nfc.isOffered })

  const limitPeriod = useState<LimitPeriod>('1')
  const creditTab = useState<CreditTab>('overview')
  const mayApply = useMayApply(isCredit, cards)
  const apply = useCardApplication(() => navigation.navigate('CreditCardRequestRevampSlackScreen'))

  const scroll = useScroll()
  const { height } = useCardSize()
  const isDeckHidden = useScrolled(scroll, (top) => top > height * 0.8)
  const [isAdding, setAdding] = useState(false)
  const { isCopied, copy: copyNumber } = useCopy(card.CardNumber, COPIED_NOTICE_MS)

  return (
    <BaseScreen>
      <TobNavBar
        title={t('cards.myCard')}
        onBack={mayApply ? () => navigation.navigate('HomeScreen') : undefined}
        icon={(!isCredit || mayApply) && <Icon of={Plus} color={AppColors.outlineBlue} />}
        iconLabel={t(isCredit ? 'CreditCards.RequestCard' : 'cards.AddOptions')}
        onRightPress={() => (isCredit ? apply() : setAdding(true))}
      />
      <AboveKeyboard>
        <ScrollPage scroll={scroll} contentStyle={styles.content}>
          <CardDeck
            cards={cards}
            arts={arts}
            selected={selected}
            onSelect={onSelect}
            onCopy={copyNumber}
            badgeOf={(one) =>
              isCredit && one.Program === CheckProgramID() ? (
                <Badge text={t('cards.AnnualAllowanceCard')} />
              ) : (
                one === card &&
                phone.data?.isDefault && <Badge isNfc text={t('TapToPay.NFCDefaultCard')} />
              )
            }
          >
            {!isCredit && isExpiring(card.ExpiryDate) && (
              <View style={styles.expiring}>
                <Icon of={CalendarClock} size={18} color={ink.warning} />
                <AppText color={ink.warning}>
                  {t('cards.expiryDate')} {card.ExpiryDate}
                </AppText>
              </View>
            )}
            {isCredit ? (
              <CreditCardDetails
                key={cardId(card)}
                card={card}
                navigation={navigation}
                tab={creditTab}
              />
            ) : (
              <CardDetails
                key={cardId(card)}
                card={card}
                navigation={navigation}
                limitPeriod={limitPeriod}
              />
            )}
          </CardDeck>
        </ScrollPage>
        {isDeckHidden && (
          <View style={styles.bar}>
            <AppText size="heading" color={ink.strong} style={{ fontFamily: GetCardFont() }}>
              {grouped(card.CardNumber)}
            </AppText>
            <IconButton
              of={Copy}
              size={18}
              color={AppColors.outlineBlue}
              label={t('cards.CopyNumber')}
              onPress={copyNumber}
            />
          </View>
        )}
        {isCopied && (
          <Announced style={styles.copied}>
            <AppText color={AppColors.white}>{t('cards.CopyCard')}</AppText>
          </Announced>
        )}
      </AboveKeyboard>
      {!isCredit && (
        <AddCardOptions
          visible={isAdding}
          onClose={() => setAdding(false)}
          CardInfo={card}
          navigation={navigation}
        />
      )}
    </BaseScreen>
  )
}

/**
 * Whether a holder whose only credit card is the annual allowance card may apply for another one. If the last
 * request couldn't be read, the press on "Apply" asks for it again.
 */
function useMayApply(isCredit: boolean, [card, ...others]: CardRecord[]) {
  const isAllowance = isCredit && !others.length && card?.Program === CheckProgramID()
  const { data, trouble } = useAnswer(fetchCreditCardRequestInfo, undefined, {
    isReady: isAllowance,
  })
  return isAllowance && (data === null || (data === undefined && !!trouble))
}

const styles = StyleSheet.create({
  // The tab bar covers the end of the page.
  content: { paddingBottom: 150 },
  expiring: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    marginHorizontal: space.xl,
    marginBottom: space.m,
  },
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    borderBottomWidth: 1,
    borderBottomColor: ink.line,
    backgroundColor: AppColors.white,
    // The copy button follows the number on its right in Arabic too.
    direction: 'ltr',
  },
  copied: {
    position: 'absolute',
    top: space.m,
    alignSelf: 'center',
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderRadius: radius.round,
    backgroundColor: ink.strong,
  },
})
