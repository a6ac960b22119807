import Store from 'lucide/dist/esm/icons/store.mjs'
import Trash from 'lucide/dist/esm/icons/trash.mjs'
import { useState } from 'react'
import { View } from 'react-native'
import { t } from '../../i18n'
import { unknown } from '../../services/core/answer'
import { CopyButton } from '../../shared/components/buttons/CopyButton'
import { LostPart } from '../../shared/components/lists/LostPart'
import { SearchedList } from '../../shared/components/lists/SearchedList'
import { ListItem } from '../../shared/components/lists/ListItem'
import { ServerPicture } from '../../shared/components/content/ServerPicture'
import { SwipeRow } from '../../shared/components/lists/SwipeRow'
import { space } from '../../shared/theme'
import { answered, type Answered } from '../../shared/useAnswer'
import { State } from '../State'

type Row = { day: string; name: string }

const rows: Row[] = [
  { day: '1 Jan', name: 'Rainbow Coffee' },
  { day: '1 Jan', name: 'Al-Bustan Market' },
  { day: '31 Dec', name: 'Amman Water' },
]

const states: Record<string, Partial<Answered<Row[]>>> = {
  'SearchedList: rows under headings': { data: rows },
  loading: { isLoading: true },
  empty: { data: [] },
  'lost or refused': { trouble: unknown },
}

export const Lists = () => (
  <>
    {Object.entries(states).map(([name, answer]) => (
      <State key={name} name={name}>
        <View style={{ height: 420 }}>
          <SearchedList
            answer={{
              data: undefined,
              isLoading: false,
              trouble: undefined,
              reload: async () => {},
              ...answer,
            }}
            textsOf={(row) => [row.name]}
            keyOf={(row) => row.name}
            headingOf={(row) => row.day}
            empty={{ icon: Store, title: t('NearBy.LocationNotFoundDesc') }}
            renderRow={(row) => (
              <View style={{ paddingHorizontal: space.xl }}>
                <ListItem
                  title={row.name}
                  left={
                    <ServerPicture
                      path=""
                      icon={Store}
                      style={{ width: 44, height: 44, borderRadius: 12 }}
                    />
                  }
                />
              </View>
            )}
          />
        </View>
      </State>
    ))}
    <State name="LostPart: above rows that may be incomplete">
      <LostPart answer={{ ...answered(rows), trouble: unknown }} />
    </State>
    <State name="SwipeRow: swiped, or opened by its button">
      <Swiped />
    </State>
    <State name="CopyButton">
      <CopyButton text="RF-40718" />
    </State>
  </>
)

function Swiped() {
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <SwipeRow
      label="Rainbow Coffee"
      actions={[{ icon: Trash, label: t('General.Delete'), isDangerous: true, onPress: close }]}
      isOpen={isOpen}
      onToggle={setOpen}
      onPress={close}
    >
      <ListItem icon={Store} title="Rainbow Coffee" />
    </SwipeRow>
  )
}
