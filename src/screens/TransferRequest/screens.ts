import type { Screens } from '../../navigation/flow'
import { stackOf } from '../../navigation/stackOf'
import { fillTransferRequestForm } from '../../store/flowForms'
import { BeneficiaryList } from './BeneficiaryList'
import { BlockList } from './BlockList'
import { EditBeneficiarys, ListOfContacts } from './EditBeneficiarys'
import { GroupSummary } from './GroupSummary'
import { HistoryInformation } from './HistoryInformation'
import { IndividualSummary } from './IndividualSummary'
import { ReceivedRequest } from './ReceivedRequest'
import { RequestHistory } from './RequestHistory'
import { RequestInformation } from './RequestInformation'
import { RequestRepetition } from './RequestRepetition'
import type { RequestRoutes, RequestStackRoutes } from './routes'
import { SendRequestGroup } from './SendRequestGroup'
import { SentRequest } from './SentRequest'
import { SentRequestIndividual } from './SentRequestIndividual'
import { TransferRequest } from './TransferRequest'
import { UnblockUser } from './UnblockUser'

export default {
  TransferRequestStackScreen: stackOf<RequestStackRoutes>(
    {
      TransferRequest,
      SentRequest,
      ReceivedRequest,
      BlockList,
      UnblockUser,
      RequestInformation,
      SentRequestIndividual,
      IndividualSummary,
      SendRequestGroup,
      RequestRepetition,
      GroupSummary,
      RequestHistory,
      HistoryInformation,
      BeneficiaryList,
      EditBeneficiary: EditBeneficiarys,
      ListOfContacts,
    },
    { draft: fillTransferRequestForm },
  ),
} satisfies Screens<RequestRoutes>
