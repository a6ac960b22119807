import Plus from 'lucide/dist/esm/icons/plus.mjs'
import Trash from 'lucide/dist/esm/icons/trash.mjs'
import UserPen from 'lucide/dist/esm/icons/user-pen.mjs'
import { useContext } from 'react'
import { View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { closeRequest, getSentRequests, type MoneyRequestItem } from '../../services/moneyRequests'
import { AppColors } from '../../shared/colors'
import { Icon } from '../../shared/components/content/Icon'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { OpenRequests } from './OpenRequests'
import { isGroup } from './requests'
import type { RequestStackRoutes } from './routes'
import { useRequestChange } from './useRequestChange'
import { useMembers } from './useMembers'

/** The open requests that the holder has sent. */
export function SentRequest({ navigation }: { navigation: Navigation<RequestStackRoutes> }) {
  const answer = useAnswer(getSentRequests, { isHistory: '0' }, { onFocus: true })
  const { confirm } = useContext(MessageContext)
  const change = useRequestChange()
  const openMembers = useMembers(navigation)

  const remove = ({ RequestID }: MoneyRequestItem) =>
    confirm({
      icon: 'error',
      text: t('IRFlow.delete'),
      button: t('profile.Yes'),
      onPress: () =>
        change(() => closeRequest({ RequestID }), { text: t('RequestMoney.delete'), stays: true }),
    })

  return (
    <>
      <OpenRequests
        answer={answer}
        onOpen={(selectedItem) =>
          navigation.navigate('RequestInformation', { selectedItem, receivedRequest: true })
        }
        actionsOf={(request) => [
          ...(isGroup(request)
            ? [
                {
                  icon: UserPen,
                  label: t('RequestMoney.Members'),
                  onPress: () => void openMembers(request),
                },
              ]
            : []),
          {
            icon: Trash,
            label: t('General.Delete'),
            isDangerous: true,
            onPress: () => remove(request),
          },
        ]}
      />
      <View style={{ paddingVertical: space.m }}>
        <VQButton
          type="outline"
          title={t('RequestMoney.SendRequest')}
          icon={<Icon of={Plus} size={20} color={AppColors.outlineBlue} />}
          onPress={() => navigation.navigate('SentRequestIndividual')}
        />
      </View>
    </>
  )
}
