import Search from 'lucide/dist/esm/icons/search.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AppColors } from '../../shared/colors'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { Heading } from '../../shared/components/content/Heading'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { followedBy, Scrolled, useScroll } from '../../shared/components/pages/ScrollPage'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { ScreenWidth } from '../../shared/screen'
import { space } from '../../shared/theme'
import { bothAnswered, useAnswer } from '../../shared/useAnswer'
import { fetchBillers, fetchBillersCategories } from '../../store/paymentSlices'
import { CategoryRow } from './CategoryRow'
import { NameRow } from './NameRow'
import type { BillStackRoutes } from './routes'

// The scroll distance after which the categories are out of view.
const ROW = ScreenWidth * 0.3 + 40

/** The billers of the national network by category. */
export function BillersCategories({
  navigation,
}: ScreenProps<'BillersCategories', BillStackRoutes>) {
  const categories = useAnswer(fetchBillersCategories)
  const billers = useAnswer(fetchBillers)
  const [chosen, setChosen] = useState<string>()
  const scroll = useScroll()
  const category =
    categories.data?.find(({ requestId }) => requestId === chosen) ?? categories.data?.[0]

  return (
    <View style={styles.page}>
      <TobNavBar title={t('Bills.SelectBillerCategory')} />
      <AnswerList
        // Scrolls away with the billers, to leave them the whole page.
        header={
          <>
            {!!categories.data?.length && (
              <Scrolled scroll={scroll} at={[0, ROW]} scale={[1, 0]}>
                <CategoryRow categories={categories.data} chosen={chosen} onChoose={setChosen} />
              </Scrolled>
            )}
            <View style={styles.heading}>
              <Heading>{t('Bills.SearchForBillers')}</Heading>
              <IconButton
                of={Search}
                color={AppColors.outlineBlue}
                label={t('Bills.Search')}
                onPress={() => navigation.navigate('BillersSearch')}
              />
            </View>
          </>
        }
        onScroll={followedBy(scroll)}
        answer={bothAnswered(billers, categories, (all) =>
          all.filter(({ categoryRQid }) => categoryRQid === category?.requestId),
        )}
        keyOf={({ code }) => code}
        renderRow={(biller) => (
          <NameRow
            title={localized(biller.name)}
            onPress={() => navigation.navigate('BillerServices', { biller })}
          />
        )}
        empty={{ icon: ReceiptText, title: t('Bills.NoBillers') }}
        rowHeight={56}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: space.s,
    paddingStart: space.xl,
    paddingEnd: space.m,
  },
})
