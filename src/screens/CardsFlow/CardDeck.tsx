import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { CardArt, CardRecord } from '../../services/cards'
import type { Pages as AnyPages } from '../../shared/components/content/pagesTypes'
import { Following, Pages, usePages } from '../../shared/components/content/Pages'
import { useMiddlePage } from '../../shared/components/content/useMiddlePage'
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
  /** What belongs to the selected card. It takes no tap while another card comes to the middle. */
  children?: ReactNode
}

/**
 * The holder's cards side by side. The one in the middle is the selected one; its neighbours look in
 * from both edges.
 */
export function CardDeck({ cards, arts, selected, onSelect, onCopy, badgeOf, children }: Props) {
  const pages = usePages(SHARE)
  useMiddlePage(pages, (middle) => {
    if (middle !== undefined && middle !== selected) onSelect(middle)
  })

  // A list that was read anew may have the selected card at another place. A covered page can't be
  // scrolled in browsers, so it follows when it shows again.
  const order = cards.map(({ CardNumber }) => CardNumber).join()
  const isFocused = useIsFocused()
  const show = useEffectEvent(() => pages.go(selected, true))
  useEffect(() => {
    if (isFocused) show()
  }, [order, isFocused])

  return (
    <>
      <View style={styles.deck}>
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
      <Below pages={pages}>{children}</Below>
    </>
  )
}

/** Apart from the deck, which isn't drawn anew while a finger moves it. */
function Below({ pages, children }: Pick<Props, 'children'> & { pages: AnyPages }) {
  const [isTurning, setTurning] = useState(false)
  useMiddlePage(pages, (middle) => setTurning(middle === undefined))
  return <View style={isTurning && styles.untouchable}>{children}</View>
}

// Leaves the neighbours room to look in.
const SHARE = (CARD_WIDTH + 8) / ScreenWidth
const SHADOW = 16

const styles = StyleSheet.create({
  deck: { height: CARD_HEIGHT + 2 * SHADOW },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { ...smooth(18), ...raised },
  badge: { position: 'absolute', top: 14, end: 14 },
  untouchable: { pointerEvents: 'none' },
})
