import { Children, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScreenWidth } from '../../screen'
import { radius, smooth } from '../../theme'
import { Following, Pages, usePages } from '../content/Pages'
import { Touchable } from '../buttons/Touchable'

type Props = {
  label: string
  /** Each option's share of the row's width. */
  share: number
  chosen: number
  onChoose: (index: number) => void
  children: ReactElement[]
}

/** A carousel whose centred option is selected. Others are selected by a swipe or a press. */
export function ChoiceCarousel({ label, share, chosen, onChoose, children }: Props) {
  const pages = usePages(share)
  return (
    <View style={{ height: ScreenWidth * share }}>
      <Pages pages={pages} label={label} onRest={onChoose}>
        {Children.map(children, (choice, index) => (
          <Following
            pages={pages}
            at={[index - 1, index, index + 1]}
            opacity={[0.4, 1, 0.4]}
            scale={[0.7, 1, 0.7]}
            style={styles.place}
          >
            <Touchable
              isOn={index === chosen}
              onPress={() => {
                pages.go(index)
                onChoose(index)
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
