import UserPlus from 'lucide/dist/esm/icons/user-plus.mjs'
import { useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { createRequest } from '../../services/moneyRequests'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { Icon } from '../../shared/components/content/Icon'
import { ListItem } from '../../shared/components/lists/ListItem'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { Panel } from '../../shared/components/content/Panel'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQSwitch } from '../../shared/components/choices/VQSwitch'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { walletsOf } from '../../shared/contacts'
import { kindText } from '../../shared/kindText'
import { ink, space } from '../../shared/theme'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import type { PhoneContact } from '../../store/flowForms'
import { useAppSelector } from '../../store/store'
import { toFils } from '../../utils/amounts'
import { dayText, jordanNow } from '../../utils/dates'
import { specialCharsReplaceRegEx } from '../../utils/inputRules'
import { getMobileNumber } from '../../utils/mobileNumbers'
import { iconOf, signedAmount, timeOf } from './classicRecords'
import type { ClassicRoutes } from './routes'
import { ShareRow } from './ShareRow'
import { splitError, sharesOf, type Share } from './split'

type Props = { route: { params: ClassicRoutes['SplitInvoice'] } }

/** Requests shares of a payment that the holder has made from other people. */
export function SplitInvoice({ route }: Props) {
  const { selectData: record } = route.params
  const { say } = useContext(MessageContext)
  const { run, isBusy } = useStep()
  const { fullName = '', walletId = '' } = useAppSelector(
    (state) => state.userSettings.UserSettings,
  )
  const words = fullName.split(' ')
  const self: PhoneContact = { name: [words[0], words.at(-1)].join(' '), number: walletId }
  const isSelf = ({ number }: PhoneContact) => getMobileNumber(number) === walletId

  const [people, setPeople] = useState([self])
  const [typed, setTyped] = useState<Share[]>([])
  const [edited, setEdited] = useState('')

  const total = -toFils(record.TransactionAmount)
  const shares = sharesOf(
    total,
    people.map(({ number }) => getMobileNumber(number)),
    typed,
  )
  const { text, color } = signedAmount(record)
  const form = useForm({
    initial: { note: '' },
    fields: { note: { filter: specialCharsReplaceRegEx, maxLength: 100 } },
    onSubmit: ({ note }) => send(note),
  })

  /** Resets all shares to equal parts, since typed ones no longer fit other people. */
  const share = (among: PhoneContact[]) => {
    setPeople(among)
    setTyped([])
    setEdited('')
  }
  const include = (isIn: boolean) => {
    if (isIn) share([self, ...people])
    else if (people.length > 1) share(people.filter((person) => !isSelf(person)))
    else
      say({
        icon: 'error',
        title: t('General.PleaseTryAgain'),
        text: t('TransactionHistory.AddContactFirst'),
      })
  }
  const pick = () =>
    navigate('VQContactPickerMulti', {
      contactList: people,
      setContactList(chosen) {
        const { refusal } = walletsOf(chosen)
        if (refusal) say({ icon: 'error', title: t('General.PleaseTryAgain'), text: refusal })
        share(chosen.filter(({ number }) => getMobileNumber(number)))
      },
    })

  function send(note: string) {
    const error = splitError(total, shares)
    if (error) return say({ icon: 'error', title: t('TransactionHistory.failed'), text: t(error) })
    const goHome = () => navigate('HomeScreen')
    void run(async ({ ask, tell }) => {
      const today = jordanNow()
      await ask(
        createRequest({
          RequestType: '2',
          RequestName: 'split Invoice',
          RequestNote: note,
          receivers: shares.map(({ number, fils }) => ({
            ReceiverWalletID: number,
            RequestAmount: fils / 1000,
          })),
          RequestAmount: record.TransactionAmount,
          GroupRequestType: '1',
          ExpiryDate: dayText(today.add(12, 'month')),
          StartDate: dayText(today),
          MonthsCount: '1',
          VQOccasionID: '100',
          InvoiceRefID: record.TransactionReference,
        }),
        {
          title: t('TransactionHistory.failed'),
          // Leaves the form after an unanswered request: a retry could ask everybody twice.
          onRead: (outcome) => outcome === 'unknown' && goHome(),
        },
      )
      tell({
        icon: 'success',
        title: t('TransactionHistory.success'),
        text: t('TransactionHistory.popUp'),
        onPress: goHome,
      })
    })
  }

  return (
    <FormScreen
      title={t('TransactionHistory.splitInvoice')}
      text={t('TransactionHistory.description')}
      footer={
        <VQButton
          type="solid"
          title={t('TransactionHistory.sendRequest')}
          loading={isBusy}
          onPress={form.submit}
        />
      }
    >
      <View style={styles.page}>
        <Panel style={styles.card}>
          <ListItem
            icon={iconOf(record)}
            title={kindText(record.Description)}
            description={timeOf(record)}
            right={
              <AppText bold size="label" color={color}>
                {text}
              </AppText>
            }
          />
        </Panel>
        <View style={styles.line}>
          <AppText size="label" color={ink.strong} style={styles.fill}>
            {t('TransactionHistory.includeMe')}
          </AppText>
          <VQSwitch
            label={t('TransactionHistory.includeMe')}
            value={people.some(isSelf)}
            onChange={include}
          />
        </View>
        {people.length > 1 && (
          <View role="list">
            {people.map((contact) => {
              const number = getMobileNumber(contact.number)
              return (
                <ShareRow
                  key={number}
                  contact={contact}
                  total={total}
                  fils={shares.find((one) => one.number === number)!.fils}
                  isEdited={edited === number}
                  onEdit={() => setEdited(number)}
                  onRemove={() => share(people.filter((person) => person !== contact))}
                  onSave={(fils) => {
                    const others = typed.filter((one) => one.number !== number)
                    setTyped([...others, { number, fils }])
                    setEdited('')
                  }}
                />
              )
            })}
          </View>
        )}
        {people.length > 1 && (
          <TextLink onPress={pick} style={styles.add}>
            {t('TransactionHistory.AddMore')}
          </TextLink>
        )}
      </View>
      {people.length <= 1 && (
        <VQTextField
          title={t('TransactionHistory.selectContact')}
          placeholder={t('TransactionHistory.AddHere')}
          onPress={pick}
          rightIcon={<Icon of={UserPlus} size={20} color={AppColors.outlineBlue} />}
        />
      )}
      <VQTextField
        title={t('TransactionHistory.addMsg')}
        isFocus={false}
        placeholder={t('TransactionHistory.writeHere')}
        multiline
        height={96}
        {...form.field('note')}
      />
    </FormScreen>
  )
}

const styles = StyleSheet.create({
  page: { marginBottom: space.l },
  card: { paddingVertical: space.xs },
  line: { flexDirection: 'row', alignItems: 'center', marginTop: space.l },
  fill: { flex: 1 },
  add: { alignSelf: 'flex-start', paddingVertical: space.s },
})
