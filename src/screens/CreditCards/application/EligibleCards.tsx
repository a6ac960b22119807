import { useContext, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { VQ_CC_GetEligibleCardsInfo } from '../../../services/creditCardServices'
import { AppColors } from '../../../shared/colors'
import { Touchable } from '../../../shared/components/buttons/Touchable'
import { AppText } from '../../../shared/components/content/AppText'
import { MessageContext } from '../../../shared/components/popups/MessageProvider'
import { AnswerView } from '../../../shared/components/lists/AnswerView'
import { ScreenWidth } from '../../../shared/screen'
import { ink, smooth, space } from '../../../shared/theme'
import { mapAnswered, useAnswer } from '../../../shared/useAnswer'
import { useDraftPage } from '../../../shared/useDraftPage'
import type { ApplicationRoutes } from '../routes'
import { classByCode } from './cardClasses'
import { CardPicture } from './CardPicture'
import { OfferDetails } from './OfferDetails'
import { application } from './pages'
import { offersQuestion } from './request'
import { StepScreen } from './StepScreen'

/** Lets the applicant choose one of the cards on offer, and its limit. */
export function EligibleCards({ navigation }: ScreenProps<'EligibleCards', ApplicationRoutes>) {
  const page = useDraftPage(application, 'EligibleCards')
  // Keep the answers from the first render: the draft may be emptied while the page animates out.
  const [question] = useState(() => offersQuestion(page.answers))
  const answer = useAnswer(VQ_CC_GetEligibleCardsInfo, question)
  const sorted = mapAnswered(answer, (offers) =>
    [...offers].sort((a, b) => Number(b.CardIDType) - Number(a.CardIDType)),
  )
  const offers = sorted.data

  const { trouble } = answer
  const isRefused = trouble?.outcome === 'refused' && trouble.code === 0
  const isEligible = !isRefused && answer.data?.length !== 0
  const { say } = useContext(MessageContext)
  useEffect(() => {
    if (isEligible) return
    say({
      icon: 'error',
      title: t('CreditCardRequest.Sorry'),
      text: t('CreditCardRequest.WeAreSorry'),
      onPress: () => navigation.navigate('HomeScreen'),
    })
  }, [isEligible, say, navigation])

  const single = offers?.length === 1 ? offers[0] : undefined
  const chosen = single ?? offers?.find(({ CardIDType }) => CardIDType === page.values.eligibleCard)
  const { cardLimit } = page.values
  const isInRange = chosen && cardLimit >= chosen.MinLimit && cardLimit <= chosen.MaxLimit
  const limit = isInRange ? cardLimit : (chosen?.MaxLimit ?? 0)

  const goOn = () => {
    if (!chosen || !offers?.[0]) return
    const requiredDocuments = offers[0].RequiredAttachments
    page.change({ eligibleCard: chosen.CardIDType, cardLimit: limit, requiredDocuments })
    page.submit()
  }
  const heading = t(single ? 'CreditCardRequest.ApplyForStandard' : 'CreditCardRequest.GoodNews')
  return (
    <StepScreen step={4} heading={offers?.length ? heading : undefined} onNext={chosen && goOn}>
      {isEligible && (
        <AnswerView answer={sorted} waiting={{ height: 300, marginVertical: 10 }}>
          {(offers) =>
            single ? (
              <View style={styles.single}>
                <CardPicture art={classByCode(single.CardIDType).art} width={220} />
              </View>
            ) : (
              <View role="radiogroup" aria-label={heading} style={styles.offers}>
                {offers.map(({ CardIDType, MaxLimit }, index) => {
                  const { art, name } = classByCode(CardIDType)
                  const isChosen = CardIDType === chosen?.CardIDType
                  return (
                    <Touchable
                      key={CardIDType}
                      role="radio"
                      aria-checked={isChosen}
                      tabIndex={isChosen || (!chosen && !index) ? 0 : -1}
                      onPress={() => page.change({ eligibleCard: CardIDType, cardLimit: MaxLimit })}
                      style={[styles.offer, isChosen && styles.chosen]}
                    >
                      <CardPicture art={art} width={PICTURE} />
                      <AppText
                        bold={isChosen}
                        textAlign="center"
                        color={isChosen ? AppColors.outlineBlue : ink.strong}
                      >
                        {name()}
                      </AppText>
                    </Touchable>
                  )
                })}
              </View>
            )
          }
        </AnswerView>
      )}
      {chosen && (
        <OfferDetails
          offer={chosen}
          isReduced={!!offers?.[0]?.IsVozaWhiteListed}
          limit={limit}
          onLimit={(cardLimit) => page.change({ eligibleCard: chosen.CardIDType, cardLimit })}
        />
      )}
    </StepScreen>
  )
}

// Narrow enough for three in a row on small phones.
const PICTURE = Math.min(88, ScreenWidth / 4.4)

const styles = StyleSheet.create({
  single: { alignItems: 'center' },
  offers: { flexDirection: 'row', gap: space.s },
  offer: {
    flex: 1,
    alignItems: 'center',
    gap: space.s,
    paddingVertical: space.m,
    borderWidth: 1.4,
    borderColor: ink.hairline,
    ...smooth(14),
  },
  chosen: { borderColor: AppColors.outlineBlue, backgroundColor: ink.ticked },
})
