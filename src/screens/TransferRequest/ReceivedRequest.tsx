import Ban from 'lucide/dist/esm/icons/ban.mjs'
import LogOut from 'lucide/dist/esm/icons/log-out.mjs'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import {
  answerRequest,
  getReceivedRequests,
  type MoneyRequestItem,
} from '../../services/moneyRequests'
import { useAnswer } from '../../shared/useAnswer'
import { OpenRequests } from './OpenRequests'
import { isGroup } from './requests'
import type { RequestStackRoutes } from './routes'
import { useRequestChange } from './useRequestChange'

/** The open requests that others have sent to the holder. */
export function ReceivedRequest({ navigation }: { navigation: Navigation<RequestStackRoutes> }) {
  const answer = useAnswer(getReceivedRequests, { isHistory: '0' }, { onFocus: true })
  const change = useRequestChange()
  const reply = (Status: '2' | '3', { ReceiversList }: MoneyRequestItem) =>
    change(() => answerRequest({ Status, RecieverRecordID: ReceiversList[0]?.ReceiverRecordID }), {
      stays: true,
    })

  return (
    <OpenRequests
      answer={answer}
      onOpen={(selectedItem) =>
        navigation.navigate('RequestInformation', { selectedItem, receivedRequest: false })
      }
      actionsOf={(request) => [
        ...(isGroup(request)
          ? [
              {
                icon: LogOut,
                label: t('RequestMoney.Leave'),
                onPress: () => reply('2', request),
              },
            ]
          : []),
        {
          icon: Ban,
          label: t('RequestMoney.BlockThem'),
          isDangerous: true,
          onPress: () => reply('3', request),
        },
      ]}
    />
  )
}
