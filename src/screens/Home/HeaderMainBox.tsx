import { StyleSheet, View } from 'react-native'
import { t, type TextKey } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ink, radius, smooth, space } from '../../shared/theme'
import { serviceOf, type ServiceName } from './serviceTable'
import { tones } from './tones'

const actions: [name: ServiceName, label?: TextKey][] = [
  ['transfer', 'TransferMoney.HeaderCliqTransfer'],
  ['bills'],
  ['lines'],
]

/** Buttons for the most used services. */
export const HeaderMainBox = ({ onPress }: { onPress: (name: ServiceName) => void }) => (
  <View style={styles.box}>
    {actions.map(([name, label], index) => {
      const { icon, tone, label: usual } = serviceOf(name)
      return (
        <Touchable
          key={name}
          onPress={() => onPress(name)}
          style={[styles.action, index > 0 && styles.divided]}
        >
          <Icon of={icon} color={tones[tone].color} />
          <AppText bold size="note" numberOfLines={1} textAlign="center" color={ink.strong}>
            {t(label ?? usual)}
          </AppText>
        </Touchable>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    paddingVertical: space.m,
    backgroundColor: AppColors.white,
    ...smooth(radius.card),
  },
  action: { flex: 1, alignItems: 'center', gap: 6, paddingHorizontal: space.xs },
  divided: { borderStartWidth: 1, borderStartColor: ink.hairline },
})
