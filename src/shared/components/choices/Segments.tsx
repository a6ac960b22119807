import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { ink, smooth, space } from '../../theme'
import { AppText } from '../content/AppText'
import { Touchable } from '../buttons/Touchable'

type Props = {
  /** Usually two. A segment's content is mounted again whenever its title is pressed. */
  tabs: readonly { title: string; content: ReactNode }[]
  /** The segment that is open first. */
  initial?: number
}

/** Tabs inside a screen. */
export function Segments({ tabs, initial = 0 }: Props) {
  const [shown, setShown] = useState(initial)
  return (
    <>
      <View role="tablist" style={styles.titles}>
        {tabs.map(({ title }, index) => {
          const isShown = index === shown
          return (
            <Touchable
              key={title}
              role="tab"
              aria-selected={isShown}
              tabIndex={isShown ? 0 : -1}
              onPress={() => setShown(index)}
              style={[styles.title, isShown && styles.shown]}
            >
              <AppText
                bold={isShown}
                size="label"
                textAlign="center"
                color={isShown ? ink.strong : ink.soft}
              >
                {title}
              </AppText>
            </Touchable>
          )
        })}
      </View>
      <View
        key={shown}
        role={'tabpanel' as never}
        aria-label={tabs[shown]?.title}
        style={styles.content}
      >
        {tabs[shown]?.content}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  titles: {
    flexDirection: 'row',
    margin: space.l,
    padding: 4,
    backgroundColor: ink.fill,
    ...smooth(14),
  },
  title: {
    flex: 1,
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: space.s,
    paddingVertical: 6,
    ...smooth(10),
  },
  shown: { backgroundColor: AppColors.white, boxShadow: '0px 1px 4px rgba(8, 30, 66, 0.15)' },
  content: { flex: 1 },
})
