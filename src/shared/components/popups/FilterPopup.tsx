import Check from 'lucide/dist/esm/icons/check.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { AppText } from '../content/AppText'
import { DateRange } from '../fields/DateRange'
import { Heading } from '../content/Heading'
import { Icon } from '../content/Icon'
import { Sheet } from './Sheet'
import { Touchable } from '../buttons/Touchable'
import { VQButton } from '../buttons/VQButton'
import { noFilter, type Filter } from '../../listFilter'
import { ink, space } from '../../theme'

/** Groups of check boxes. In an exclusive group at most one option is selected. */
export type Ticks = { isExclusive?: boolean; options: { value: string; text: string }[] }[]

type Props = {
  visible: boolean
  onClose: () => void
  onButtonPress: (filter: Filter) => void
  ticks: Ticks
  /** The heading above the dates. */
  daysTitle?: string
  days?: Pick<Parameters<typeof DateRange>[0], 'minimum' | 'hasFuture'>
}

/** Filters a list by dates and kinds. The choice applies once it is saved, and is kept for the next opening. */
export function FilterPopup({
  visible,
  onClose,
  onButtonPress,
  ticks,
  daysTitle = t('RequestMoney.FilterDuration'),
  days,
}: Props) {
  const [filter, setFilter] = useState(noFilter)
  const { from, to, ticked } = filter

  const tick = (value: string, group: Ticks[number]) => {
    const dropped = group.isExclusive ? group.options.map((option) => option.value) : [value]
    const others = ticked.filter((one) => !dropped.includes(one))
    setFilter({ ...filter, ticked: ticked.includes(value) ? others : [...others, value] })
  }
  const day = (name: 'from' | 'to') => ({
    value: filter[name],
    onChange: (date: string) => setFilter({ ...filter, [name]: date }),
  })

  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      label={t('General.Filter')}
      footer={
        <View style={styles.buttons}>
          <VQButton
            type="solid"
            title={t('RequestMoney.Save')}
            onPress={() => {
              onButtonPress({ from, to, ticked })
              onClose()
            }}
          />
          <VQButton
            type="outline"
            title={t('RequestMoney.ClearFilter')}
            onPress={() => setFilter(noFilter)}
          />
        </View>
      }
    >
      <Heading mt={space.s}>{daysTitle}</Heading>
      <View style={styles.dates}>
        <DateRange from={day('from')} to={day('to')} {...days} />
      </View>
      {ticks.map((group) => (
        <View key={group.options[0]?.value}>
          <Heading mt={space.s}>{t('RequestMoney.SortBy')}</Heading>
          {group.options.map(({ value, text }) => (
            <Touchable
              key={value}
              role="checkbox"
              aria-checked={ticked.includes(value)}
              onPress={() => tick(value, group)}
              style={styles.option}
            >
              <AppText size="label" color={ink.strong}>
                {text}
              </AppText>
              {ticked.includes(value) && <Icon of={Check} size={20} color={AppColors.appBlue} />}
            </Touchable>
          ))}
        </View>
      ))}
    </Sheet>
  )
}

const styles = StyleSheet.create({
  dates: { marginTop: space.s },
  option: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: ink.hairline,
  },
  buttons: { gap: space.m },
})
