import { loadScreens, type Flow, type Nested } from '../../navigation/flow'
import type {
  BlockListEntry,
  MoneyRequestItem,
  MoneyRequestReceiver,
} from '../../services/moneyRequests'
import type { IndividualForm } from './SentRequestIndividual'

export type RequestStackRoutes = {
  TransferRequest: undefined
  SentRequest: undefined
  ReceivedRequest: undefined
  BlockList: undefined
  /** `name` and `image` are those of the phone's contact. */
  UnblockUser: { selectedData: BlockListEntry; name?: string; image?: string }
  /** `receivedRequest` is true for a request that the holder sent. */
  RequestInformation: { selectedItem: MoneyRequestItem; receivedRequest: boolean }
  SentRequestIndividual: undefined
  IndividualSummary: { phoneNumberValue: string; formValue: IndividualForm }
  /** These three pages fill a draft in the store. */
  SendRequestGroup: undefined
  RequestRepetition: undefined
  GroupSummary: undefined
  RequestHistory: undefined
  HistoryInformation: { selectItem: MoneyRequestItem }
  BeneficiaryList: { listOfBeneficiary: MoneyRequestReceiver[] }
  /** Shows the request that the store has. */
  EditBeneficiary: undefined
  /** `editRecipents` is true when the list opens read-only. */
  ListOfContacts: { editRecipents: boolean; editItem: MoneyRequestItem }
}

export type RequestRoutes = {
  TransferRequestStackScreen: Nested<RequestStackRoutes>
}

export const requests: Flow<RequestRoutes> = {
  load: loadScreens('TransferRequest'),
  routes: { TransferRequestStackScreen: {} },
}
