import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { Panel } from '../../shared/components/content/Panel'
import { rowText } from '../../shared/components/lists/rowText'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { Spinner } from '../../shared/components/motion/Spinner'
import { ink, space } from '../../shared/theme'
import { asking, useAnswer, type Fetched } from '../../shared/useAnswer'
import { useDraft } from '../../shared/useDraft'
import { fillUpdateKycFlowForm } from '../../store/kycUpdate'
import { lookups, type LookupOption } from '../../store/RegistrationLookupsAPI'
import { fromCard, recordOf } from './corrections'
import { documentQuery } from './documentKinds'
import { canEdit } from './inquiry'
import { knownRows } from './known'

type Props = { label: string; value: string; list: Fetched<LookupOption[]> }

/** A value that the server stores as the id or the English name of a list's row. */
function ListedRow({ label, value, list }: Props) {
  const { data, isLoading, reload } = useAnswer(list)
  const row = data?.find(({ id, name, nameAr }) => [id, name, nameAr].includes(value))
  const isCode = /^\d+$/.test(value)
  if (data || !isCode) return <ValueRow label={label} value={row ? rowText(row, 'name') : value} />
  const retry = (
    <TextLink
      size="label"
      aria-label={`${t('General.Retry')}: ${label}`}
      onPress={() => void reload()}
    >
      {t('General.Retry')}
    </TextLink>
  )
  return <ValueRow label={label} value={isLoading ? <Spinner /> : retry} />
}

/** The data of the holder's record that need no update. */
export function KnownCard({ rows }: { rows: (typeof knownRows)[keyof typeof knownRows] }) {
  const { values: update } = useDraft(fillUpdateKycFlowForm)
  const record = recordOf(update)
  const scanned = fromCard(update)
  const isKnown = (name: string) => name in scanned || !canEdit(update, name)
  const known = rows.flatMap(({ title, of, list, text, when = () => true }) => {
    // A row of several fields, such as a name, is shown whole as soon as one of them is known.
    const held = of.some(isKnown) ? of.map(record).filter(Boolean).join(' ') : ''
    const value = held && text ? text(held, update, record) : held
    return value && when(record, update) ? [{ label: t(title), value, list }] : []
  })
  if (!known.length) return
  const documents = asking(lookups.additionalDocuments, documentQuery(update))
  return (
    <Panel style={styles.card}>
      {known.map(({ label, value, list }, index) => (
        <Fragment key={label}>
          {index > 0 && <View style={styles.rule} />}
          {list ? (
            <ListedRow
              {...{ label, value }}
              list={list === 'additionalDocuments' ? documents : lookups[list]}
            />
          ) : (
            <ValueRow {...{ label, value }} />
          )}
        </Fragment>
      ))}
    </Panel>
  )
}

const styles = StyleSheet.create({
  card: { marginBottom: space.l, paddingVertical: space.s },
  rule: { height: 1, backgroundColor: ink.hairline },
})
