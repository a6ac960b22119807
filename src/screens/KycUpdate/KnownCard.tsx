import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { Panel } from '../../shared/components/content/Panel'
import { rowText } from '../../shared/components/lists/rowText'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useDraft } from '../../shared/useDraft'
import { fillUpdateKycFlowForm } from '../../store/kycUpdate'
import { lookups } from '../../store/RegistrationLookupsAPI'
import { fromCard, recordOf } from './corrections'
import { isOpen } from './inquiry'
import { knownRows, type ListName } from './known'

type Props = { label: string; value: string; list: ListName }

/** A value that the server keeps as a code or as an English text. */
function ListedRow({ label, value, list }: Props) {
  const { data = [] } = useAnswer(lookups[list])
  const row = data.find(({ id, name, nameAr }) => [id, name, nameAr].includes(value))
  const isCode = /^\d+$/.test(value)
  return <ValueRow label={label} value={row ? rowText(row, 'name') : isCode ? '' : value} />
}

/** What the server has of the holder and doesn't ask for. */
export function KnownCard({ rows }: { rows: (typeof knownRows)[keyof typeof knownRows] }) {
  const { values: update } = useDraft(fillUpdateKycFlowForm)
  const record = recordOf(update)
  const told = fromCard(update)
  const isKnown = (name: string) => name in told || !isOpen(update, name)
  const known = rows.flatMap(({ title, of, list, text, when = () => true }) => {
    // A name is shown whole, with the part that is being corrected.
    const held = of.some(isKnown) ? of.map(record).filter(Boolean).join(' ') : ''
    const value = held && text ? text(held, update, record) : held
    return value && when(record, update) ? [{ label: t(title), value, list }] : []
  })
  if (!known.length) return
  return (
    <Panel style={styles.card}>
      {known.map(({ label, value, list }, index) => (
        <Fragment key={label}>
          {index > 0 && <View style={styles.rule} />}
          {list ? <ListedRow {...{ label, value, list }} /> : <ValueRow {...{ label, value }} />}
        </Fragment>
      ))}
    </Panel>
  )
}

const styles = StyleSheet.create({
  card: { marginBottom: space.l, paddingVertical: space.s },
  rule: { height: 1, backgroundColor: ink.hairline },
})
