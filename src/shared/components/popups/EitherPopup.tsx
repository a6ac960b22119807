import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { ink, layers, space } from '../../theme'
import { AppText } from '../content/AppText'
import { ListItem } from '../lists/ListItem'
import { ModalCard } from './ModalCard'
import { Panel } from '../content/Panel'

type Way = Pick<ComponentProps<typeof ListItem>, 'icon' | 'title'> & { open: () => void }

export type EitherPopupProps = {
  visible?: boolean
  /** Hides the pop-up. */
  onClose: () => void
  headerTitle?: string
  description?: string
}

type Props = EitherPopupProps & {
  /** The pop-up's name for screen readers if it has no title. */
  label?: string
  /** Shown between the two options. */
  or: string
  ways: [Way, Way]
}

/** Lets the holder choose between two options. */
export function EitherPopup({
  visible = false,
  onClose,
  headerTitle,
  description,
  label,
  or,
  ways,
}: Props) {
  const [one, other] = ways.map(({ open, ...way }) => (
    <Panel style={styles.way}>
      <ListItem
        {...way}
        onPress={() => {
          onClose()
          open()
        }}
      />
    </Panel>
  ))
  return (
    <ModalCard
      visible={visible}
      onClose={onClose}
      hasCross
      label={headerTitle || label}
      layer={layers.sheet}
      style={styles.card}
    >
      {!!headerTitle && (
        <AppText size="heading" textAlign="center" role="heading" color={ink.strong}>
          {headerTitle}
        </AppText>
      )}
      {!!description && (
        <AppText textAlign="center" color={ink.soft}>
          {description}
        </AppText>
      )}
      {one}
      <View style={styles.or}>
        <View style={styles.rule} />
        <AppText size="small" color={ink.soft}>
          {or}
        </AppText>
        <View style={styles.rule} />
      </View>
      {other}
    </ModalCard>
  )
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: space.xl },
  way: { marginTop: space.xl, paddingVertical: space.xs },
  or: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginBottom: -space.xs,
    marginTop: space.l,
  },
  rule: { flex: 1, height: 1, backgroundColor: ink.hairline },
})
