import BadgePercent from 'lucide/dist/esm/icons/badge-percent.mjs'
import X from 'lucide/dist/esm/icons/x.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { RarodoList } from '../../services/rarodo'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { FilterButtons } from '../../shared/components/choices/FilterButtons'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { SearchedList } from '../../shared/components/lists/SearchedList'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { allCards, fetchRudazaCardsList } from '../../store/cardSlices'
import { hasProCard } from './hasProCard'
import { MerchantRow } from './MerchantRow'
import { nameOf } from './merchantTexts'

/** The merchants that give cashback. */
export default function Rarodo({ navigation }: ScreenProps<'Rarodo'>) {
  const merchants = useAnswer(RarodoList)
  const [chip, setChip] = useState('')
  const cards = useAnswer(fetchRudazaCardsList, allCards, { isListed: false })
  const [isHintClosed, setHintClosed] = useState(false)

  const categories = new Map(
    merchants.data?.flatMap(({ category }) => (category ? [[category.nameEn, category]] : [])),
  )
  // A category also shows merchants of categories whose names contain its name.
  const isInChip = (name = '') => name.toLowerCase().includes(chip.toLowerCase())

  return (
    <BaseScreen>
      <TobNavBar title={t('Promotion.Cashback')} />
      <SearchedList
        answer={merchants}
        before={merchants.data?.filter(({ category }) => isInChip(category?.nameEn))}
        part={chip}
        textsOf={({ nameEn, nameAr }) => [nameEn, nameAr]}
        keyOf={({ nameEn }, index) => `${nameEn} ${index}`}
        rowHeight={100}
        endSpace={100}
        empty={{ icon: BadgePercent, title: t('Promotion.NoPromotions') }}
        header={
          categories.size ? (
            <View style={styles.chips}>
              <FilterButtons
                buttons={[...categories].map(([id, category]) => ({ id, text: nameOf(category) }))}
                picked={chip}
                onPick={(id) => setChip(id === chip ? '' : id)}
              />
            </View>
          ) : undefined
        }
        renderRow={(merchant) => (
          <MerchantRow
            merchant={merchant}
            onPress={() =>
              navigation.navigate('RarodoDetails', {
                RarodoData: merchant,
                RarodoImage: merchant.image,
              })
            }
          />
        )}
      />
      {hasProCard(cards) === false && !isHintClosed && (
        <View style={styles.hint}>
          <AppText bold color={AppColors.white} style={styles.words}>
            {t('Promotion.Hint')}
          </AppText>
          <IconButton
            of={X}
            color={AppColors.white}
            label={t('General.Close')}
            onPress={() => setHintClosed(true)}
          />
        </View>
      )}
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  chips: { marginBottom: space.m },
  hint: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.l,
    paddingHorizontal: space.xl,
    backgroundColor: ink.strong,
  },
  words: { flex: 1 },
})
