import type { Navigation } from '../../navigation/routes'
import type { MoneyRequestItem } from '../../services/moneyRequests'
import { fillEditBeneficiary } from '../../store/flowForms'
import { useAppDispatch } from '../../store/store'
import type { RequestStackRoutes } from './routes'

/** Opens the members of a group request that the holder has sent. */
export function useMembers(navigation: Navigation<RequestStackRoutes>) {
  const dispatch = useAppDispatch()
  return (request: MoneyRequestItem) => {
    dispatch(fillEditBeneficiary(request))
    navigation.navigate('EditBeneficiary')
  }
}
