import { useEffect, useEffectEvent, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { CardArt, CardRecord } from '../../services/cards'
import { Following, Pages, usePages } from '../../shared/components/content/Pages'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ScreenWidth } from '../../shared/screen'
import { raised, smooth } from '../../shared/theme'
import { CARD_HEIGHT, CARD_WIDTH, CardFace } from './CardFace'

type Props = {
  cards: CardRecord[]
  arts: CardArt[]
  selected: number
  onSelect: (index: number) => void
  onCopy?: () => void
  /** Stands on a card, such as what it is used for. */
  badgeOf?: (card: CardRecord) => ReactNode
}

/** The holder's cards side by side; the neighbours of the selected one look in from both edges. */
export function CardDeck({ cards, arts, selected, onSelect, onCopy, badgeOf }: Props) {
  const pages = usePages(SHARE)
  // Only when the selection changes: at every render it would stop the card that a finger moves.
  const show = useEffectEvent(() => pages.go(selected, true))
  useEffect(() => void show(), [selected])

  return (
    <View style={styles.deck}>
      <Pages pages={pages} onRest={onSelect}>
        {cards.map((card, index) => {
          const isSelected = index === selected
          return (
            <View key={card.CardNumber} style={styles.page}>
              <Following
                pages={pages}
                at={[index - 1, index, index + 1]}
                scale={[0.94, 1, 0.94]}
                opacity={[0.7, 1, 0.7]}
                style={styles.card}
              >
                <View aria-hidden={!isSelected}>
                  <CardFace
                    card={card}
                    art={arts.find(({ programId }) => programId === card.Program)}
                    onCopy={isSelected ? onCopy : undefined}
                  />
                </View>
                <View style={styles.badge}>{badgeOf?.(card)}</View>
                {!isSelected && (
                  <Touchable
                    label={t('cards.ShowCard', { digits: card.CardNumber.slice(-4) })}
                    onPress={() => pages.go(index)}
                    // The arrow keys turn the row; the focus would do so by itself.
                    tabIndex={-1}
                    style={StyleSheet.absoluteFill}
                  />
                )}
              </Following>
            </View>
          )
        })}
      </Pages>
    </View>
  )
}

// Leaves the neighbours room to look in.
const SHARE = (CARD_WIDTH + 8) / ScreenWidth
const SHADOW = 16

const styles = StyleSheet.create({
  deck: { height: CARD_HEIGHT + 2 * SHADOW },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { ...smooth(18), ...raised },
  badge: { position: 'absolute', top: 14, end: 14 },
})
