import { flagList } from '../../../utils/flagList'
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

const flags = new Map(flagList.map(({ code, emoji }) => [code, emoji]))

/** A searchable list of countries with their flags. */
export function SearchPickerWithFlag<Row extends Country>({ isIR = false, ...list }: Props<Row>) {
  const codeOf = ({ Code = '', Value = '' }: Row) => (isIR ? Code : alpha2Of(Value))
  return (
    <SearchPickerList
      {...list}
      isUnique
      image={(row) => {
        const code = codeOf(row)
        return (
          <AppText bold={false} size="display" w={36} aria-hidden>
            {flags.get(specialCaseFlags[code] ?? code)}
          </AppText>
        )
      }}
    />
  )
}
