import ArrowDownLeft from 'lucide/dist/esm/icons/arrow-down-left.mjs'
import ArrowUpRight from 'lucide/dist/esm/icons/arrow-up-right.mjs'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { joinAnswers, mapAnswer } from '../../services/core/answer'
import { shows } from '../../services/core/changes'
import {
  getReceivedRequests,
  getSentRequests,
  type MoneyRequestItem,
} from '../../services/moneyRequests'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { ForwardIcon } from '../../shared/components/content/Icon'
import { PermissionPopup } from '../../shared/components/popups/PermissionPopup'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { permissionOnce, permissionType } from '../../shared/permissions'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useAppSelector } from '../../store/store'
import { RequestLine } from './RequestLine'
import { RequestList } from './RequestList'
import { byDay, filterClosed, isSentBy, outcomeOf } from './requests'
import type { RequestStackRoutes } from './routes'

/** All closed requests, received and sent. */
const getClosedRequests = shows(['moneyRequests'], async () =>
  mapAnswer(
    joinAnswers(
      await Promise.all([
        getReceivedRequests({ isHistory: '1' }),
        getSentRequests({ isHistory: '1' }),
      ]),
    ),
    byDay,
  ),
)

const startOf = ({ StartDate }: MoneyRequestItem) => StartDate

/** The closed requests with their outcomes. */
export function RequestHistory({ navigation }: ScreenProps<'RequestHistory', RequestStackRoutes>) {
  const walletId = useAppSelector(({ userSettings }) => userSettings.UserSettings.walletId)
  const answer = useAnswer(getClosedRequests)
  const [contacts, setContacts] = useState<'refused' | 'granted late'>()
  useEffect(() => {
    void permissionOnce('contacts').then((isGranted) => !isGranted && setContacts('refused'))
  }, [])
  return (
    <BaseScreen>
      <TobNavBar title={t('RequestMoney.MoneyRequestHistory')} />
      <RequestList
        // Remounts the rows once there is access to the phone's contacts, so that they show names.
        key={contacts === 'granted late' ? 'named' : 'numbers'}
        answer={answer}
        dateOf={startOf}
        filter={filterClosed}
        ticks={[
          {
            options: [
              { value: 'Paid', text: t('RequestMoney.Confirmed') },
              { value: 'Decline', text: t('RequestMoney.Declined') },
              { value: 'Pending', text: t('RequestMoney.Pending') },
              { value: 'Delete', text: t('RequestMoney.Closed') },
              { value: 'Expired', text: t('RequestMoney.Expired') },
              { value: 'Block', text: t('RequestMoney.Blocked') },
            ],
          },
        ]}
        renderRow={({ request, title }) => {
          const { closed, color } = outcomeOf(request, walletId)
          return (
            <Touchable
              onPress={() => navigation.navigate('HistoryInformation', { selectItem: request })}
              style={styles.row}
            >
              <RequestLine
                request={request}
                title={title}
                icon={isSentBy(request, walletId) ? ArrowUpRight : ArrowDownLeft}
                right={
                  <View style={styles.end}>
                    <AppText size="note" color={color}>
                      {t(closed)}
                    </AppText>
                    <ForwardIcon />
                  </View>
                }
              />
            </Touchable>
          )
        }}
      />
      <PermissionPopup
        visible={contacts === 'refused'}
        permissionTypeValue={permissionType.CONTACTS}
        onRefresh={(isGranted) => isGranted && setContacts('granted late')}
        onDismiss={() => setContacts(undefined)}
      />
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  row: { marginHorizontal: space.xl },
  end: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
})
