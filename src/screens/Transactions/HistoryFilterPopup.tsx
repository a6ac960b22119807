import dayjs from 'dayjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { CheckBox } from '../../shared/components/CheckBox'
import { DateRange } from '../../shared/components/DateRange'
import { Sheet } from '../../shared/components/Sheet'
import { VQButton } from '../../shared/components/VQButton'
import { space } from '../../shared/theme'
import { useForm } from '../../shared/useForm'
import { dayText } from '../../utils/dates'
import { HistoryTypeChips, noFilter, type HistoryFilter } from './classicRecords'

type Props = {
  isModalVisible: boolean
  toggleModal: () => void
  onButtonPress: (filter: HistoryFilter) => void
}

/** Narrows the history to days and kinds. What is chosen stays while the sheet is closed. */
export function HistoryFilterPopup({ isModalVisible, toggleModal, onButtonPress }: Props) {
  const held = useState(noFilter)
  const { field, values, set, submit } = useForm({
    held,
    onSubmit(filter) {
      onButtonPress(filter)
      toggleModal()
    },
  })
  const { selectedOptions } = values
  return (
    <Sheet
      visible={isModalVisible}
      onClose={toggleModal}
      title={t('General.Filter')}
      height="90%"
      footer={
        <View style={styles.buttons}>
          <VQButton type="solid" title={t('TransactionHistory.save')} onPress={submit} />
          <VQButton
            type="outline"
            title={t('TransactionHistory.clear')}
            onPress={() => set(noFilter)}
          />
        </View>
      }
    >
      <AppText bold fontSize={15} color={AppColors.lightBlue} mb={space.s}>
        {t('TransactionHistory.filterDuration')}:
      </AppText>
      <DateRange
        minimum={dayText(dayjs().subtract(3, 'month'))}
        from={field('fromDate')}
        to={field('toDate')}
      />
      <AppText bold fontSize={15} color={AppColors.lightBlue} mv={space.s}>
        {t('TransactionHistory.sortBy')}:
      </AppText>
      {HistoryTypeChips.map((kind) => (
        <CheckBox
          key={kind}
          title={t(`TransactionHistory.Types.${kind}`)}
          selected={selectedOptions.includes(kind)}
          onChange={(isTicked) =>
            set({
              selectedOptions: isTicked
                ? [...selectedOptions, kind]
                : selectedOptions.filter((other) => other !== kind),
            })
          }
        />
      ))}
    </Sheet>
  )
}

const styles = StyleSheet.create({ buttons: { gap: space.s } })
