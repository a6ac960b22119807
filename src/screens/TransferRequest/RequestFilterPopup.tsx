import Check from 'lucide/dist/esm/icons/check.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { DateField } from '../../shared/components/DateField'
import { Icon } from '../../shared/components/Icon'
import { Sheet } from '../../shared/components/Sheet'
import { Touchable } from '../../shared/components/Touchable'
import { VQButton } from '../../shared/components/VQButton'
import { space } from '../../shared/theme'
import { noFilter, type RequestFilter } from './requests'

/** Things to tick, by their values. Of an exclusive group one at most is ticked. */
export type Ticks = { isExclusive?: boolean; options: { value: string; text: string }[] }[]

type Props = {
  isModalVisible: boolean
  toggleModal: () => void
  onButtonPress: (filter: RequestFilter) => void
  ticks: Ticks
}

/** Narrows a list of requests. It keeps what was chosen, which counts once it is saved. */
export function RequestFilterPopup({ isModalVisible, toggleModal, onButtonPress, ticks }: Props) {
  const [filter, setFilter] = useState(noFilter)
  const { from, to, ticked } = filter

  const tick = (value: string, group: Ticks[number]) => {
    const dropped = group.isExclusive ? group.options.map((option) => option.value) : [value]
    const others = ticked.filter((one) => !dropped.includes(one))
    setFilter({ ...filter, ticked: ticked.includes(value) ? others : [...others, value] })
  }
  const dateField = (name: 'from' | 'to', title: string) => (
    <View style={styles.date}>
      <DateField
        title={title}
        placeholder="DD/MM"
        value={filter[name]}
        onChange={(_, date) => setFilter({ ...filter, [name]: date })}
      />
    </View>
  )

  return (
    <Sheet
      visible={isModalVisible}
      onClose={toggleModal}
      label={t('General.Filter')}
      footer={
        <View style={styles.buttons}>
          <VQButton
            type="solid"
            title={t('RequestMoney.Save')}
            onPress={() => {
              onButtonPress({ from, to, ticked })
              toggleModal()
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
      <Heading>{t('RequestMoney.FilterDuration')}</Heading>
      <View style={styles.dates}>
        {dateField('from', t('RequestMoney.From'))}
        {dateField('to', t('RequestMoney.To'))}
      </View>
      {ticks.map((group) => (
        <View key={group.options[0]?.value}>
          <Heading>{t('RequestMoney.SortBy')}</Heading>
          {group.options.map(({ value, text }) => (
            <Touchable
              key={value}
              role="checkbox"
              aria-checked={ticked.includes(value)}
              onPress={() => tick(value, group)}
              style={styles.option}
            >
              <AppText fontSize={15} lineHeight={22} color={AppColors.lightBlue}>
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

const Heading = ({ children }: { children: string }) => (
  <AppText
    bold
    fontSize={16}
    lineHeight={24}
    color={AppColors.lightBlue}
    role="heading"
    mt={space.s}
  >
    {children}
  </AppText>
)

const styles = StyleSheet.create({
  dates: { flexDirection: 'row', marginHorizontal: -10, marginTop: space.s },
  date: { flex: 1 },
  option: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: AppColors.lightBlueBorder,
  },
  buttons: { gap: space.m },
})
