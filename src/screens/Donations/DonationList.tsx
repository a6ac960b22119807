import HeartHandshake from 'lucide/dist/esm/icons/heart-handshake.mjs'
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { DonationProvider, DonationService } from '../../services/donations'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { ListItem } from '../../shared/components/lists/ListItem'
import { SearchField } from '../../shared/components/fields/SearchField'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { serverImage } from '../../shared/serverImage'
import { smooth, space } from '../../shared/theme'
import type { Answered } from '../../shared/useAnswer'
import { contains } from '../../utils/search'

type Props<Row> = {
  title: string
  answer: Answered<Row[]>
  /** The background colour of the pictures. */
  ground?: string
  onPress: (row: Row) => void
}

/** A list of charities or of their kinds of donation, with a search by name. */
export function DonationList<Row extends DonationProvider | DonationService>({
  title,
  answer,
  ground,
  onPress,
}: Props<Row>) {
  const [search, setSearch] = useState('')
  return (
    <BaseScreen>
      <TobNavBar title={title} />
      <SearchField searchText={search} setSearchText={setSearch} style={styles.search} />
      <AnswerList
        answer={answer}
        rows={answer.data?.filter(({ name }) => contains([localized(name)], search))}
        search={search}
        keyOf={(row) => row.requestId || localized(row.name)}
        empty={{ icon: HeartHandshake, title: t('RechargeFlow.NoDataFound') }}
        renderRow={(row) => (
          <ListItem
            left={
              <View style={[styles.ground, !!ground && { backgroundColor: ground, padding: 12 }]}>
                <Image source={{ uri: serverImage(row.mainImage) }} style={styles.picture} />
              </View>
            }
            title={localized(row.name)}
            description={localized(row.description)}
            onPress={() => onPress(row)}
            style={styles.row}
          />
        )}
      />
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  search: { marginHorizontal: space.xl, marginBottom: space.m },
  row: { marginHorizontal: space.xl, paddingVertical: space.m },
  ground: { width: 60, height: 60, overflow: 'hidden', ...smooth(16) },
  picture: { flex: 1 },
})
