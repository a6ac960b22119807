import { useEffect, useState } from 'react'
import { alpha2Of } from '../../../utils/flags'
import { AppText } from '../content/AppText'
import { SearchPickerList, type SearchPickerListProps } from './SearchPickerList'

type Country = { Code?: string; Value?: string }

type Props<Row> = Omit<SearchPickerListProps<Row>, 'image' | 'isUnique'> & {
  /** The rows are countries to send money to, with a flag code in `Code`; `Value` has three letters. */
  isIR?: boolean
}

/** The codes that the remittance partner uses for the nations of Great Britain. */
const specialCaseFlags: Record<string, string> = { XR: 'WALES', XS: 'SCOTLAND', XQ: 'ENGLAND' }

/** A searchable list of countries with their flags. */
export function SearchPickerWithFlag<Row extends Country>({ isIR = false, ...list }: Props<Row>) {
  const flags = useFlags()
  const codeOf = ({ Code = '', Value = '' }: Row) => (isIR ? Code : alpha2Of(Value))
  return (
    <SearchPickerList
      {...list}
      isUnique
      image={(row) => {
        const code = codeOf(row)
        return (
          <AppText bold={false} size="display" w={36} aria-hidden>
            {flags?.get(specialCaseFlags[code] ?? code)}
          </AppText>
        )
      }}
    />
  )
}

/** The table of flags is large, so it loads after the names are shown. */
function useFlags() {
  const [flags, setFlags] = useState<Map<string, string>>()
  useEffect(() => {
    void import('../../../utils/flagList').then(({ flagList }) =>
      setFlags(new Map(flagList.map(({ code, emoji }) => [code, emoji]))),
    )
  }, [])
  return flags
}
