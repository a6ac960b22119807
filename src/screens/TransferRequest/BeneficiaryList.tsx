import { View } from 'react-native'
import { counted, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { ink, space } from '../../shared/theme'
import { MemberRow } from './MemberRow'
import type { RequestStackRoutes } from './routes'
import { useContactNames } from './useContactNames'

/** The members of a group request with their answers. */
export function BeneficiaryList({ route }: ScreenProps<'BeneficiaryList', RequestStackRoutes>) {
  const { listOfBeneficiary } = route.params
  const { nameOf } = useContactNames()
  return (
    <BaseScreen>
      <TobNavBar title={t('RequestMoney.GroupMembers')} />
      <ScrollView>
        <AppText size="label" color={ink.soft} style={{ margin: space.xl }}>
          {counted('RequestMoney.MemberCount', listOfBeneficiary.length)}
        </AppText>
        <View role="list">
          {listOfBeneficiary.map((member) => (
            <MemberRow key={member.ReceiverRecordID} member={member} nameOf={nameOf} isClosed />
          ))}
        </View>
      </ScrollView>
    </BaseScreen>
  )
}
