import CircleMinus from 'lucide/dist/esm/icons/circle-minus.mjs'
import User from 'lucide/dist/esm/icons/user.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { MoneyRequestReceiver } from '../../services/moneyRequests'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { ListItem } from '../../shared/components/lists/ListItem'
import { Panel } from '../../shared/components/content/Panel'
import { ink, space } from '../../shared/theme'
import { money } from '../../utils/amounts'
import { receiverOf } from '../../utils/mobileNumbers'
import { absolute, isRemoved, displayOf } from './requests'

type Props = {
  member: MoneyRequestReceiver
  nameOf: (number: string) => string | undefined
  /** A closed request shows the member's final answer instead of the current status. */
  isClosed?: boolean
  onRemove?: () => void
}

/** A member of a group request. */
export function MemberRow({ member, nameOf, isClosed, onRemove }: Props) {
  const { ReceiverRecordStatus: status, RecieverRequestAmount } = member
  const number = receiverOf(member.ReceiverWalletID)
  const name = nameOf(number)
  const display = displayOf(status)
  const asked = absolute(RecieverRequestAmount)
  return (
    <Panel role="listitem" style={[styles.row, isRemoved(status) && styles.removed]}>
      <ListItem
        icon={User}
        title={name ?? number}
        description={name && number}
        right={
          <View style={styles.end}>
            <AppText size="note" color={display.color}>
              {t(isClosed ? display.answer : display.member)}
            </AppText>
            {asked > 0 && (
              <AppText size="note" color={ink.strong}>
                {money(asked)}
              </AppText>
            )}
          </View>
        }
        style={styles.texts}
      />
      {onRemove && !isRemoved(status) && (
        <IconButton
          of={CircleMinus}
          color={AppColors.errorRed}
          label={`${t('General.Remove')} ${name ?? number}`}
          onPress={onRemove}
        />
      )}
    </Panel>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: space.xl,
    marginVertical: 5,
    paddingVertical: space.xs,
  },
  removed: { borderColor: AppColors.errorRed },
  texts: { flex: 1 },
  end: { alignItems: 'flex-end' },
})
