import User from 'lucide/dist/esm/icons/user.mjs'
import Users from 'lucide/dist/esm/icons/users.mjs'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { t } from '../../i18n'
import { ListItem } from '../../shared/components/lists/ListItem'
import type { Drawing } from '../../shared/components/content/Icon'
import { isGroup } from './requests'
import type { RequestRow } from './RequestList'

type Props = RequestRow & { icon?: Drawing; right?: ReactNode }

/** The row of a request, with the other side's name and an icon for a person or a group. */
export function RequestLine({ request, title, icon, right = <View /> }: Props) {
  const isOfGroup = isGroup(request)
  return (
    <ListItem
      icon={icon ?? (isOfGroup ? Users : User)}
      title={isOfGroup ? request.RequestName : title}
      description={t(isOfGroup ? 'RequestMoney.GroupRequest' : 'RequestMoney.IndividualRequest')}
      right={right}
    />
  )
}
