import { useAppSelector } from '../../store/store'
import type { ScreenProps } from '../../navigation/routes'
import { MembersField } from './MembersField'
import { RequestDetails } from './RequestDetails'
import { isGroup, isSentBy } from './requests'
import type { RequestStackRoutes } from './routes'

/** A closed request. */
export function HistoryInformation({
  navigation,
  route,
}: ScreenProps<'HistoryInformation', RequestStackRoutes>) {
  const walletId = useAppSelector(({ userSettings }) => userSettings.UserSettings.walletId)
  const { selectItem } = route.params
  const listOfBeneficiary = selectItem.ReceiversList
  return (
    <RequestDetails request={selectItem} isClosed>
      {isGroup(selectItem) && isSentBy(selectItem, walletId) && (
        <MembersField
          count={listOfBeneficiary.length}
          onPress={() => navigation.navigate('BeneficiaryList', { listOfBeneficiary })}
        />
      )}
    </RequestDetails>
  )
}
