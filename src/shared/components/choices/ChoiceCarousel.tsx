import { NavigationContext } from '@react-navigation/core'
import { Children, useContext, useEffect, useEffectEvent, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { useScreenWidth } from '../../screen'
import { radius, smooth } from '../../theme'
import { Following, Pages, usePages } from '../content/Pages'
import { Touchable } from '../buttons/Touchable'

type Props = {
  label: string
  /** Each option's share of the row's width. */
  share: number
  /** The key of the chosen option; by default the first one is. */
  chosen?: string
  onChoose: (key: string) => void
  /** The options. Their keys tell them apart when the list is read again. */
  children: ReactElement[]
}

/** A carousel whose centred option is selected. Others are selected by a swipe or a press. */
export function ChoiceCarousel({ label, share, chosen, onChoose, children }: Props) {
  const pages = usePages(share)
  const height = useScreenWidth() * share
  const place = Math.max(
    0,
    children.findIndex(({ key }) => key === chosen),
  )
  const choose = (index: number) => {
    const key = children[index]?.key
    if (key) onChoose(key)
  }

  // A reloaded list may have the chosen option at another place, so scroll to it. Browsers don't scroll
  // a page that another one covers, so this runs again when the page gets the focus.
  const order = children.map(({ key }) => key).join()
  const screen = useContext(NavigationContext)
  const show = useEffectEvent(() => pages.go(place, true))
  useEffect(() => {
    show()
    return screen?.addListener('focus', () => show())
  }, [order, screen])
  return (
    <View style={{ height }}>
      <Pages pages={pages} label={label} onRest={choose}>
        {Children.map(children, (choice, index) => (
          <Following
            pages={pages}
            at={[index - 1, index, index + 1]}
            opacity={[0.4, 1, 0.4]}
            scale={[0.7, 1, 0.7]}
            style={styles.place}
          >
            <Touchable
              isOn={index === place}
              onPress={() => {
                pages.go(index)
                choose(index)
              }}
              style={styles.choice}
            >
              {choice}
            </Touchable>
          </Following>
        ))}
      </Pages>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  choice: { flex: 1, ...smooth(radius.card) },
})
