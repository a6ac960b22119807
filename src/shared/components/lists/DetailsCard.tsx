import { Fragment, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ink, space } from '../../theme'
import { Heading } from '../content/Heading'
import type { Drawing } from '../content/Icon'
import { ListItem } from './ListItem'
import { Panel } from '../content/Panel'
import { ValueRow } from './ValueRow'

type Props = {
  icon?: Drawing
  title: string
  description?: string
  /** Rows without a value are left out. */
  rows: { label: string; value?: ReactNode }[]
}

/** The details of one record, such as a transaction. */
export const DetailsCard = ({ icon, title, description, rows }: Props) => (
  <Panel style={styles.card}>
    {icon || description ? (
      <ListItem icon={icon} title={title} description={description} />
    ) : (
      <Heading mv={space.s}>{title}</Heading>
    )}
    {rows.map(
      ({ label, value }) =>
        !!value && (
          <Fragment key={label}>
            <View style={styles.rule} />
            <ValueRow label={label} value={value} />
          </Fragment>
        ),
    )}
  </Panel>
)

const styles = StyleSheet.create({
  card: { paddingVertical: space.s },
  rule: { height: 1, marginVertical: 2, backgroundColor: ink.hairline },
})
