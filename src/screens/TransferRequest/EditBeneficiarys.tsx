import UserPen from 'lucide/dist/esm/icons/user-pen.mjs'
import UserPlus from 'lucide/dist/esm/icons/user-plus.mjs'
import { useContext, useState } from 'react'
import { View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation, ScreenProps } from '../../navigation/routes'
import {
  addMembers,
  removeMember,
  type MoneyRequestItem,
  type MoneyRequestReceiver,
} from '../../services/moneyRequests'
import { AppColors } from '../../shared/colors'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Icon } from '../../shared/components/content/Icon'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { walletsOf } from '../../shared/contacts'
import { space } from '../../shared/theme'
import type { PhoneContact } from '../../store/flowForms'
import { useAppSelector } from '../../store/store'
import { getMobileNumber } from '../../utils/mobileNumbers'
import { MemberRow } from './MemberRow'
import { isRemoved } from './requests'
import type { RequestStackRoutes } from './routes'
import { useContactNames } from './useContactNames'
import { useRequestChange } from './useRequestChange'

/** The members of the request that the store has. */
export function EditBeneficiarys({
  navigation,
}: ScreenProps<'EditBeneficiary', RequestStackRoutes>) {
  const request = useAppSelector(({ EditBeneficiary }) => EditBeneficiary.EditBeneficiaryForm)
  return <GroupMembers request={request} navigation={navigation} />
}

/** The members of the request in the route's params. */
export const ListOfContacts = ({
  navigation,
  route: { params },
}: ScreenProps<'ListOfContacts', RequestStackRoutes>) => (
  <GroupMembers
    request={params.editItem}
    startsEditing={!params.editRecipents}
    navigation={navigation}
  />
)

type Props = {
  request: Pick<MoneyRequestItem, 'RequestID' | 'ReceiversList'>
  startsEditing?: boolean
  navigation: Navigation<RequestStackRoutes>
}

/** The members of an open group request. Its sender can add and remove members. */
function GroupMembers({
  request: { RequestID, ReceiversList },
  startsEditing = false,
  navigation,
}: Props) {
  const [isEditing, setEditing] = useState(startsEditing)
  const { contactOf, nameOf } = useContactNames()
  const { say } = useContext(MessageContext)
  const change = useRequestChange()
  const success = t('UpdateKYCNew.Operation done successfully')
  const texts = { title: success, text: success }
  const members = ReceiversList.filter((member) => !isRemoved(member.ReceiverRecordStatus))
  const numbers = members.map((member) => getMobileNumber(member.ReceiverWalletID))

  const add = (chosen: PhoneContact[]) => {
    const { wallets, refusal } = walletsOf(chosen)
    if (refusal) return say({ icon: 'error', title: t('General.PleaseTryAgain'), text: refusal })
    const added = wallets.filter((number) => !numbers.includes(number))
    if (added.length) change(() => addMembers(RequestID, added), texts)
  }
  const pick = () =>
    navigation.navigate('VQContactPickerMulti', {
      contactList: numbers.map((number) => contactOf(number) ?? { number, name: '' }),
      setContactList: add,
    })
  const remove = ({ ReceiverRecordID, ReceiverWalletID }: MoneyRequestReceiver) =>
    change(
      () => removeMember(RequestID, ReceiverRecordID, getMobileNumber(ReceiverWalletID)),
      texts,
    )

  return (
    <BaseScreen>
      <TobNavBar
        title={t('RequestMoney.GroupMembers')}
        icon={isEditing && <Icon of={UserPlus} size={22} color={AppColors.black} />}
        iconLabel={t('General.SelectContact')}
        onRightPress={pick}
      />
      <ScrollView contentContainerStyle={{ paddingVertical: space.l }}>
        <View role="list">
          {ReceiversList.map((member) => (
            <MemberRow
              key={member.ReceiverRecordID}
              member={member}
              nameOf={nameOf}
              onRemove={isEditing ? () => remove(member) : undefined}
            />
          ))}
        </View>
        {!isEditing && (
          <VQButton
            type="outline"
            title={t('RequestMoney.EditMembers')}
            icon={<Icon of={UserPen} size={20} color={AppColors.outlineBlue} />}
            onPress={() => setEditing(true)}
            mainStyle={{ marginTop: space.l }}
          />
        )}
      </ScrollView>
    </BaseScreen>
  )
}
