import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { CardArt, CardRecord } from '../../services/cards'
import type { Pages as AnyPages } from '../../shared/components/content/pagesTypes'
import { Following, Pages, usePages } from '../../shared/components/content/Pages'
import { useMiddlePage } from '../../shared/components/content/useMiddlePage'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { raised, smooth } from '../../shared/theme'
import { CardFace, useCardSize } from './CardFace'

type Props = {
  cards: CardRecord[]
  arts?: CardArt[]
  selected: number
  onSelect: (index: number) => void
  onCopy?: () => void
  /** Drawn in the upper corner of a card. */
  badgeOf?: (card: CardRecord) => ReactNode
  /** Details of the selected card. They ignore taps while the carousel moves to another card. */
  children?: ReactNode
}

/**
 * Carousel of the holder's cards. The middle card is selected; parts of its neighbours show at both
 * edges.
 */
export function CardDeck({ cards, arts, selected, onSelect, onCopy, badgeOf, children }: Props) {
  const { width, height } = useCardSize()
  // The rest of the screen's width shows the neighbouring cards.
  const pages = usePages((width + 8) / (width + 60))
  useMiddlePage(pages, (middle) => {
    if (middle !== undefined && middle !== selected) onSelect(middle)
  })

  // A reloaded list may have the selected card at another index, so scroll to it. Browsers don't scroll
  // a page that another one covers, so this runs again when the page gets the focus.
  const order = cards.map(({ CardNumber }) => CardNumber).join()
  const isFocused = useIsFocused()
  const show = useEffectEvent(() => pages.go(selected, true))
  useEffect(() => {
    if (isFocused) show()
  }, [order, isFocused])

  return (
    <>
      <View style={{ height: height + 2 * SHADOW }}>
        <Pages pages={pages} label={t('cards.myCard')}>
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
                      art={arts?.find(({ programId }) => programId === card.Program)}
                      onCopy={isSelected ? onCopy : undefined}
                    />
                    <View style={styles.badge}>{badgeOf?.(card)}</View>
                  </View>
                  {!isSelected && (
                    <Touchable
                      label={t('cards.ShowCard', { digits: card.CardNumber.slice(-4) })}
                      onPress={() => pages.go(index)}
                      // Focusing a partly hidden card would scroll to it. The arrow keys change the card instead.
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
      <DeckDetails pages={pages}>{children}</DeckDetails>
    </>
  )
}

/** A component of its own, so that the deck doesn't re-render when a swipe starts or ends. */
function DeckDetails({ pages, children }: Pick<Props, 'children'> & { pages: AnyPages }) {
  const [isTurning, setTurning] = useState(false)
  useMiddlePage(pages, (middle) => setTurning(middle === undefined))
  return <View style={isTurning && styles.untouchable}>{children}</View>
}

const SHADOW = 16

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { ...smooth(18), ...raised },
  badge: { position: 'absolute', top: 14, end: 14 },
  untouchable: { pointerEvents: 'none' },
})
