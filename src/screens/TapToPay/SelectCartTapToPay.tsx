import SmartphoneNfc from 'lucide/dist/esm/icons/smartphone-nfc.mjs'
import { View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { CardsInfo, type CardRecord } from '../../services/cards'
import { getPhoneCards } from '../../services/tapToPay'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { Dots } from '../../shared/components/content/Dots'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Notice } from '../../shared/components/pages/Notice'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { ink, space } from '../../shared/theme'
import { bothAnswered, useAnswer } from '../../shared/useAnswer'
import { cardId } from '../../store/cardId'
import { allCards, fetchRudazaCardsList } from '../../store/cardSlices'
import { Badge } from '../CardsFlow/Badge'
import { CardDeck } from '../CardsFlow/CardDeck'
import { useSelectedCard } from '../CardsFlow/useSelectedCard'

const digits = (number: string) => number.slice(-4)

/** Lets the holder pick one of the cards that are enabled for tap to pay. The default card comes first. */
export default function SelectCartTapToPay({ navigation }: ScreenProps<'SelectCartTapToPay'>) {
  const wallet = useAnswer(fetchRudazaCardsList, allCards)
  const phone = useAnswer(getPhoneCards)
  const arts = useAnswer(CardsInfo).data

  const isDefault = ({ CardNumber }: CardRecord) => digits(CardNumber) === phone.data?.default
  const ready = bothAnswered(wallet, phone, (cards, phoneCards) =>
    (cards ?? [])
      .filter(({ CardNumber }) => phoneCards.ready.includes(digits(CardNumber)))
      .sort((one, other) => +isDefault(other) - +isDefault(one)),
  )
  const { card, selected, onSelect } = useSelectedCard(ready.data)

  return (
    <BaseScreen>
      <TobNavBar title={t('TapToPay.TapToPay')} />
      <AnswerView answer={ready} isEmpty={!card}>
        {(cards) =>
          card ? (
            <View style={{ paddingTop: space.xl }}>
              <CardDeck
                cards={cards}
                arts={arts}
                selected={selected}
                onSelect={onSelect}
                badgeOf={(one) =>
                  isDefault(one) && <Badge isNfc text={t('TapToPay.NFCDefaultCard')} />
                }
              >
                <View style={{ alignItems: 'center', gap: space.xl }}>
                  <Dots count={cards.length} current={selected} color={ink.strong} asRead />
                  <VQButton
                    type="solid"
                    title={t('TapToPay.Select')}
                    onPress={() =>
                      navigation.navigate('TapToPayMaskGroup', {
                        kind: 'DebitCard',
                        id: cardId(card),
                      })
                    }
                  />
                </View>
              </CardDeck>
            </View>
          ) : (
            <Notice
              fills
              art={<IconArt of={SmartphoneNfc} size={140} />}
              heading={t('TapToPay.NoCardReady')}
            >
              <VQButton
                type="solid"
                title={t('TapToPay.ManageTaptopay')}
                onPress={() => navigation.navigate('CardsStackScreen')}
              />
            </Notice>
          )
        }
      </AnswerView>
    </BaseScreen>
  )
}
