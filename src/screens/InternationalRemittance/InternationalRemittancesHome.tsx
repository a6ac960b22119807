import Clock from 'lucide/dist/esm/icons/rotate-ccw-clock.mjs'
import Send from 'lucide/dist/esm/icons/send.mjs'
import Trash from 'lucide/dist/esm/icons/trash.mjs'
import { useContext, useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { useSafeAreaInsets } from '../../platform/safeArea'
import { DeleteRemittanceRecipient, type IRRecipient } from '../../services/remittances'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { Avatar } from '../../shared/components/content/Avatar'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Heading } from '../../shared/components/content/Heading'
import { Icon } from '../../shared/components/content/Icon'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { ListItem } from '../../shared/components/lists/ListItem'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { SearchField } from '../../shared/components/fields/SearchField'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { UpdateKYCHomePopup } from '../../shared/components/popups/UpdateKYCHomePopup'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { plainError } from '../../shared/messages'
import { ink, space } from '../../shared/theme'
import { beginDraft, useDraft } from '../../shared/useDraft'
import { useAnswer } from '../../shared/useAnswer'
import { useStep } from '../../shared/useStep'
import { fillIRSettings } from '../../store/flowForms'
import { fetchDestCountry, fetchRemittanceRecipient } from '../../store/remittanceSlices'
import { useAppDispatch } from '../../store/store'
import { contains } from '../../utils/search'
import { draftFor } from './draftFor'
import { fullName } from './namesAsked'
import type { RemittanceStackRoutes } from './routes'
import { useGate } from './useGate'

const nameOf = ({ RecieverFirstName, RecieverMidName, RecieverLastName }: IRRecipient) =>
  fullName(RecieverFirstName, RecieverMidName, RecieverLastName)

/** The saved receivers. Choosing one leaves only the amount to fill in. */
export function InternationalRemittancesHome({
  navigation,
}: {
  navigation: Navigation<RemittanceStackRoutes>
}) {
  const dispatch = useAppDispatch()
  const { say, confirm } = useContext(MessageContext)
  const { bottom } = useSafeAreaInsets()
  const { run } = useStep()
  const { isKnown } = useDraft(fillIRSettings).values
  const { data, ...recipients } = useAnswer(fetchRemittanceRecipient)
  const gate = useGate()
  const [search, setSearch] = useState('')
  useEffect(() => {
    void dispatch(fetchDestCountry())
  }, [dispatch])

  const rows = useMemo(
    () =>
      data?.list.filter((row) =>
        contains([nameOf(row), row.DstCountryName, row.DstCurrencyCode], search),
      ),
    [data, search],
  )

  const sendTo = (saved: IRRecipient) =>
    gate.pass(() => {
      const draft = draftFor(saved)
      if (!draft) return say(plainError(t('IRFlow.OperationError')))
      beginDraft(fillIRSettings, draft)
      navigation.navigate('Amount')
    })

  const sendToNew = () => {
    // Keeps an unfinished draft for a new receiver, but not one that was filled from a saved receiver.
    if (isKnown) beginDraft(fillIRSettings)
    navigation.navigate('IRCountries')
  }

  const remove = (saved: IRRecipient) =>
    run(async ({ ask }) => {
      const { Country_Iso_code, WU_TEMPLATEID, ...others } = saved
      const title = t('General.Errors.Error')
      await ask(
        DeleteRemittanceRecipient({
          ...others,
          CountryIsoCode: Country_Iso_code,
          WUTEMPLATEID: WU_TEMPLATEID,
        }),
        { title },
      )
    })
  const askToRemove = (saved: IRRecipient) =>
    confirm({
      icon: 'error',
      text: t('IRFlow.delete'),
      button: t('profile.Yes'),
      onPress: () => void remove(saved),
    })

  const send = (
    <VQButton type="solid" title={t('IRFlow.Send')} onPress={() => gate.pass(sendToNew)} />
  )
  const isEmpty = data?.list.length === 0
  // Reserves the space while the list loads.
  const hasSearch = data ? !isEmpty : recipients.isLoading
  return (
    <BaseScreen>
      <TobNavBar
        title={t('IRFlow.InternationalTransfer')}
        navigation={navigation}
        icon={<Icon of={Clock} />}
        iconLabel={t('IRFlow.MyTransactions')}
        screenName="HistoryTransaction"
      />
      {hasSearch && (
        <View style={styles.above}>
          <SearchField searchText={search} setSearchText={setSearch} />
          <Heading mt={space.xl}>{t('IRFlow.FavoriteBeneficiaries')}</Heading>
        </View>
      )}
      <AnswerList
        answer={{ ...recipients, data: data?.list }}
        rows={rows}
        search={search}
        keyOf={(row, index) => `${nameOf(row)} ${index}`}
        rowHeight={60}
        renderRow={(row) => (
          <View style={styles.row}>
            <ListItem
              title={nameOf(row)}
              description={`${row.DstCountryName}, ${row.DstCurrencyCode}`}
              left={<Avatar name={`${row.RecieverFirstName} ${row.RecieverLastName}`} />}
              onPress={() => sendTo(row)}
              style={styles.who}
            />
            <IconButton
              of={Trash}
              size={20}
              color={ink.soft}
              label={`${t('General.Delete')} ${nameOf(row)}`}
              onPress={() => askToRemove(row)}
            />
          </View>
        )}
        empty={{
          icon: Send,
          title: t('IRFlow.NoTransfer'),
          text: t('IRFlow.TransferMoneyEasily'),
          action: send,
        }}
      />
      {!isEmpty && (
        <View style={[styles.send, { paddingBottom: Math.max(bottom, space.l) }]}>{send}</View>
      )}
      <UpdateKYCHomePopup
        visible={gate.isUpdateAsked}
        onClose={gate.closeUpdate}
        navigation={navigation}
      />
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  above: { paddingHorizontal: space.xl, paddingBottom: space.s },
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: space.xl },
  who: { flex: 1 },
  send: { paddingTop: space.m, borderTopWidth: 1, borderTopColor: ink.hairline },
})
