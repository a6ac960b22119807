import { breach, defineArea, refuse, reply, service, type Call } from '../define'
import { pay } from '../ledger'
import { dinars, toFils } from '../money'
import { findWallet, walletNumber, type State, type Wallet } from '../state'
import { both, inLanguage, type Both } from '../texts'
import { clockTime, daysAgo, monthFirstTime } from '../times'

type Status = 'Pending' | 'Confirmed' | 'Decline' | 'Block' | 'Expired' | 'Delete' | 'Deleted'

type Member = {
  id: string
  number: string
  /** In fils. 0: the member chooses the amount. */
  asked: number
  paid: number
  status: Status
}

/** A request for money from one wallet to others. */
export type MoneyRequest = {
  id: string
  sender: string
  /** The group's name. Empty for a request to one person. */
  group: Both | string
  note: Both | string
  /** In fils. 0: the payer chooses the amount. Negative: a shared invoice. */
  amount: number
  /** For groups only. "1": once, "2": repeated `times` times. */
  repetition: '' | '1' | '2'
  times: string
  occasion: string
  invoice: string
  createdAt: string
  startsAt: string
  expiresAt: string
  isClosed: boolean
  members: Member[]
}

declare module '../state' {
  interface State {
    /** Newest first. */
    moneyRequests: MoneyRequest[]
    /** The wallets whose requests a holder has blocked, by the holder's number. */
    blockedRequesters: Record<string, { id: string; number: string; at: string }[]>
  }
}

const newId = (state: State) => String(++state.lastReference)

/** Divides an amount among members. The first ones pay one fils more if it can't be divided evenly. */
const share = (amount: number, count: number) =>
  Array.from({ length: count }, (_, index) => {
    const least = Math.floor(Math.abs(amount) / count)
    return least + (index < Math.abs(amount) % count ? 1 : 0)
  })

const isOver = ({ isClosed, expiresAt }: MoneyRequest) =>
  isClosed || Date.parse(expiresAt) < Date.now()
const isWaiting = (request: MoneyRequest) =>
  !isOver(request) && request.members.some(({ status }) => status === 'Pending')

const repetitions = {
  '': '',
  1: both('One time', 'مرة واحدة'),
  2: both('Frequent', 'متكرر'),
}

const abroad = (number: string) => `00962${number.slice(1)}`

/** A request in the format of the lists. Members see only their own record, the sender sees all. */
function listed(request: MoneyRequest, { language }: Call, viewer: string) {
  const { id, sender, group, note, amount, members, createdAt, startsAt, expiresAt } = request
  const isSender = viewer === sender
  const seen = members.filter(({ number }) => isSender || number === viewer)
  const isPaid = members.every(({ status }) => status === 'Confirmed')
  return {
    RequestID: id,
    RequestType: group ? 'Group Request' : 'Individual Request',
    RequestName: inLanguage(group, language) || 'Individual Request',
    RequestNote: inLanguage(note, language) || undefined,
    RequestAmount: amount ? dinars(amount) : '0',
    RequestStatus: isPaid ? 'Paid' : isWaiting(request) ? 'Pending' : (seen[0]?.status ?? 'Delete'),
    GroupRequestType: inLanguage(repetitions[request.repetition], language),
    MonthsCount: request.times || undefined,
    Occasion: request.occasion || undefined,
    InvoiceSplitRefID: request.invoice || undefined,
    SenderWalletID: abroad(sender),
    EntryDate: monthFirstTime(createdAt),
    StartDate: monthFirstTime(startsAt),
    ExpiryDate: monthFirstTime(expiresAt),
    ReceiversList: seen.map((member) => ({
      ReceiverRecordID: member.id,
      ReceiverWalletID: abroad(member.number),
      RecieverRequestAmount: dinars(member.asked),
      ReceiverPaidAmount: member.paid ? dinars(member.paid) : undefined,
      ReceiverRecordStatus:
        member.status === 'Pending' && isOver(request)
          ? request.isClosed
            ? 'Delete'
            : 'Expired'
          : member.status,
      DUE_DATE: monthFirstTime(startsAt),
      EXPIRY_DATE: monthFirstTime(expiresAt),
    })),
  }
}

/** Finds the holder's own record in a request from somebody else. */
function findOwn({ state, wallet }: Call, recordId: string) {
  for (const request of state.moneyRequests)
    for (const member of request.members)
      if (member.id === recordId && member.number === wallet.number) return { request, member }
  return breach(`The holder has no request "${recordId}"`)
}

function findSent({ state, wallet }: Call, id: string) {
  const request = state.moneyRequests.find((row) => row.id === id && row.sender === wallet.number)
  return request ?? breach(`The holder sent no request "${id}"`)
}

const noWallet = (number: string) =>
  both(`${number} has no wallet.`, `لا توجد محفظة للرقم ${number}.`)

const isBlocked = ({ blockedRequesters }: State, receiver: string, sender: string) =>
  !!blockedRequesters[receiver]?.some(({ number }) => number === sender)

/** Creates the record of a member, and notifies that wallet's holder. */
function ask({ state, wallet }: Call, number: string, asked: number): Member {
  const receiver = findWallet(state, number) ?? refuse(noWallet(number))
  if (receiver === wallet)
    refuse(both("You can't request money from your wallet.", 'لا يمكنك طلب المال من محفظتك.'))
  const id = newId(state)
  if (!isBlocked(state, receiver.number, wallet.number)) tell(receiver, wallet, id, asked)
  return { id, number: receiver.number, asked, paid: 0, status: 'Pending' }
}

/** The holder's own share of an invoice, which is paid already. */
const paidBy = ({ state, wallet }: Call, asked: number): Member => ({
  id: newId(state),
  number: wallet.number,
  asked,
  paid: asked,
  status: 'Confirmed',
})

function tell(receiver: Wallet, { fullName }: Wallet, id: string, asked: number) {
  const sum = asked ? dinars(asked) : ''
  receiver.notifications.unshift({
    reqId: id,
    kind: '2',
    at: new Date().toISOString(),
    title: both('Money request', 'طلب مال'),
    description: both(
      `${fullName.english} asks you for ${sum ? `${sum} JOD` : 'money'}.`,
      `يطلب منك ${fullName.arabic} ${sum ? `${sum} دينار` : 'مالاً'}.`,
    ),
    isRead: false,
  })
}

/** Converts "DD/MM/YYYY" and a time of day in Jordan to an ISO time. */
const dayOf = (text: string, hour: string) => {
  const [day, month, year] = text.split('/')
  return new Date(`${year}-${month}-${day}T${hour}+03:00`).toISOString()
}

const list = (call: Call, rows: MoneyRequest[]) => ({
  List: rows.map((request) => listed(request, call, call.wallet.number)),
})

const done = reply({ Msg: both('Done successfully.', 'تمت العملية بنجاح.') })

const [LEILA, KHALED, RANIA, TARIQ, SALMA] = ['01', '02', '03', '04', '07'].map(
  (end) => `07900000${end}`,
) as [string, string, string, string, string]

/** A seeded request. `members` are wallet numbers with their status. */
function past(
  id: number,
  days: number,
  sender: string,
  amount: number,
  members: [string, Status?][],
  own: Partial<MoneyRequest> = {},
): MoneyRequest {
  const parts = share(amount, members.length)
  const startsAt = clockTime(days, '17:30')
  return {
    id: String(id),
    sender,
    group: '',
    note: '',
    amount,
    repetition: own.group ? '1' : '',
    times: own.group ? '0' : '',
    occasion: own.group ? '3' : '',
    invoice: '',
    createdAt: startsAt,
    startsAt,
    expiresAt: daysAgo(days - 60),
    isClosed: false,
    members: members.map(([number, status = 'Pending'], index) => {
      const asked = parts[index]!
      const paid = status === 'Confirmed' ? asked : 0
      return { id: `${id}${index + 1}`, number, asked, paid, status }
    }),
    ...own,
  }
}

const seeded = [
  past(60_412, 0, RANIA, 12_500, [[LEILA]], { note: both('Cinema tickets', 'تذاكر السينما') }),
  past(60_388, 1, LEILA, 25_000, [[KHALED]], {
    note: both('Half of the petrol to Aqaba', 'نصف بنزين رحلة العقبة'),
  }),
  past(60_371, 1, KHALED, 36_000, [[LEILA], [RANIA, 'Confirmed'], [TARIQ]], {
    group: both('Football on Thursday', 'كرة القدم يوم الخميس'),
    note: both('The pitch and the water', 'الملعب والماء'),
  }),
  past(60_340, 3, LEILA, 90_000, [[KHALED, 'Confirmed'], [RANIA], [TARIQ]], {
    group: both('Petra weekend', 'نهاية الأسبوع في البتراء'),
    note: both('Two nights with breakfast', 'ليلتان مع الفطور'),
  }),
  past(60_305, 4, TARIQ, 0, [[LEILA]], {
    note: both("For Sami's wedding gift, whatever you like", 'لهدية زفاف سامي، كما تحبين'),
  }),
  past(59_870, 20, LEILA, 18_000, [[RANIA, 'Confirmed']]),
  past(59_511, 33, KHALED, 7_250, [[LEILA, 'Confirmed']], { note: both('Lunch', 'الغداء') }),
  past(59_140, 41, LEILA, 40_000, [[TARIQ, 'Decline']]),
  past(58_702, 75, LEILA, 15_000, [[KHALED]]),
  past(58_433, 88, SALMA, 200_000, [[LEILA, 'Block']]),
]

/** Requests for money between wallets. */
export default defineArea({
  seed: () => ({
    moneyRequests: seeded,
    blockedRequesters: { [LEILA]: [{ id: '584', number: SALMA, at: daysAgo(88) }] },
  }),

  private: {
    VQ_TR_GetMyRequests: service(
      'TL',
      'isHistory=0|1',
      (call) => {
        const isOpen = call.params.isHistory === '0'
        const sent = call.state.moneyRequests.filter(({ sender }) => sender === call.wallet.number)
        return list(
          call,
          sent.filter((request) => isWaiting(request) === isOpen),
        )
      },
      { success: 'data' },
    ),

    VQ_TR_GetMyReceivedList: service(
      'TL',
      'isHistory=0|1',
      (call) => {
        const isOpen = call.params.isHistory === '0'
        const { number } = call.wallet
        const received = call.state.moneyRequests.filter((request) => {
          const own = request.members.find((member) => member.number === number)
          if (!own || own.status === 'Deleted') return false
          const isPending = own.status === 'Pending' && !isOver(request)
          return isPending
            ? isOpen && !isBlocked(call.state, number, request.sender)
            : isOpen === isPending
        })
        return list(call, received)
      },
      { success: 'data' },
    ),

    VQ_TR_Create: service(
      'TLP',
      'RequestType=1|2 RequestName RequestDesc RequestNote RequestImgURL ReceiversList RequestAmount GroupRequestType=|1|2 ExpiryDate StartDate MonthsCount VQOccasionID InvoiceRefID Frequently=|1|2|3',
      (call) => {
        const { params, state, wallet } = call
        const amount =
          params.RequestAmount === '0' ? 0 : toFils(params.RequestAmount.replace('-', ''))
        const receivers = JSON.parse(params.ReceiversList) as (
          string | { ReceiverWalletID: string; RequestAmount: number }
        )[]
        const parts = share(amount, receivers.length)
        const members = receivers.map((row, index) =>
          typeof row === 'string'
            ? ask(call, row, parts[index]!)
            : findWallet(state, row.ReceiverWalletID) === wallet
              ? paidBy(call, toFils(row.RequestAmount))
              : ask(call, row.ReceiverWalletID, toFils(row.RequestAmount)),
        )
        if (params.InvoiceRefID && members.reduce((sum, { asked }) => sum + asked, 0) !== amount)
          breach('The parts of an invoice are no whole')
        if (!members.length) breach('Nobody is asked')
        const now = new Date().toISOString()
        state.moneyRequests.unshift({
          id: newId(state),
          sender: wallet.number,
          group: params.RequestType === '2' ? params.RequestName : '',
          note: params.RequestNote,
          amount: params.RequestAmount.startsWith('-') ? -amount : amount,
          repetition: params.GroupRequestType,
          times: params.MonthsCount,
          occasion: params.VQOccasionID,
          invoice: params.InvoiceRefID,
          createdAt: now,
          startsAt: params.StartDate ? dayOf(params.StartDate, '00:00:00') : now,
          expiresAt: params.ExpiryDate ? dayOf(params.ExpiryDate, '23:59:59') : daysAgo(-365),
          isClosed: false,
          members,
        })
        return reply({
          Msg: both('Your money request has been sent.', 'تم إرسال طلب المال الخاص بك.'),
        })
      },
      { success: 'one' },
    ),

    VQ_TR_Close: service(
      'TLP',
      'RequestID',
      (call) => {
        findSent(call, call.params.RequestID).isClosed = true
        return done
      },
      { success: 'one' },
    ),

    VQ_TR_ChangeReceiverStatus: service(
      'TLP',
      'Status=2|3 RecieverRecordID',
      (call) => {
        const { state, wallet, params } = call
        const { request, member } = findOwn(call, params.RecieverRecordID)
        if (member.status !== 'Pending')
          refuse(both('This request was answered already.', 'تم الرد على هذا الطلب من قبل.'))
        if (params.Status === '2') {
          member.status = 'Decline'
          return reply({ Msg: both('You declined the request.', 'تم رفض الطلب.') })
        }
        member.status = 'Block'
        const blocked = (state.blockedRequesters[wallet.number] ??= [])
        blocked.unshift({ id: newId(state), number: request.sender, at: new Date().toISOString() })
        return reply({
          Msg: both(
            'This person can no longer ask you for money.',
            'لم يعد بإمكان هذا الشخص أن يطلب منك المال.',
          ),
        })
      },
      { success: 'one' },
    ),

    VQ_TR_EditReceivers: service(
      'TLP',
      'RequestID ReceiversList',
      (call) => {
        const request = findSent(call, call.params.RequestID)
        const changes = JSON.parse(call.params.ReceiversList) as {
          EditType: '1' | '2'
          ReceiverRecordID: string
          ReceiverWalletID: string
        }[]
        if (!changes.length) breach('Nobody is added or taken off')
        const asked = request.members[0]?.asked ?? 0
        const added = changes.filter(({ EditType }) => EditType === '1')
        const members = added.map(({ ReceiverWalletID }) => ask(call, ReceiverWalletID, asked))
        for (const { EditType, ReceiverRecordID, ReceiverWalletID } of changes) {
          if (EditType === '1') continue
          const member = request.members.find(({ id }) => id === ReceiverRecordID)
          if (member?.number !== ReceiverWalletID) return breach('This is no member of the group')
          if (member.status === 'Confirmed')
            refuse(both('This member has paid already.', 'لقد دفع هذا العضو من قبل.'))
          member.status = 'Deleted'
        }
        request.members.push(...members)
        return done
      },
      { success: 'one' },
    ),

    VQ_TR_BlockListPOST: service(
      'TL',
      'Status=3',
      ({ state, wallet }) =>
        (state.blockedRequesters[wallet.number] ?? []).map(({ id, number, at }) => ({
          ID: id,
          RECEIVER_WALLET_ID: abroad(number),
          Block_DATE: monthFirstTime(at),
        })),
      { success: 'list' },
    ),

    VQ_TR_UnblockWalletRequester: service(
      'TLP',
      'RecieverRecordID RequesterWalletID',
      ({ state, wallet, params }) => {
        const blocked = state.blockedRequesters[wallet.number] ?? []
        const { RecieverRecordID, RequesterWalletID } = params
        const kept = blocked.filter(
          ({ id, number }) => id !== RecieverRecordID || number !== RequesterWalletID,
        )
        if (kept.length === blocked.length) breach('This wallet is not blocked')
        state.blockedRequesters[wallet.number] = kept
        return reply({
          Msg: both(
            'This person can ask you for money again.',
            'يمكن لهذا الشخص أن يطلب منك المال من جديد.',
          ),
        })
      },
      { success: 'one' },
    ),

    // The client sets the password flag even if the holder typed the PIN.
    RudazaTransferForRequesterPOST: service(
      'TLP',
      'Amount BParty Notes RecieverRecordID RequestID isNickname=0|1 MSGGUID {Password}',
      (call) => {
        const { Amount, BParty, Notes, RecieverRecordID, RequestID } = call.params
        const { request, member } = findOwn(call, RecieverRecordID)
        const amount = toFils(Amount)
        if (request.id !== RequestID || request.sender !== walletNumber(BParty))
          return breach('The payment names another request or requester')
        if (member.status !== 'Pending' || isOver(request))
          refuse(both('This request is no longer open.', 'لم يعد هذا الطلب مفتوحاً.'))
        if (member.asked && member.asked !== amount) return breach('Another amount was asked for')
        const sent = pay(
          call,
          // No price is quoted for it: the last quote belongs to another transfer.
          { code: '205', amount, note: Notes, fee: 0, promoCode: '' },
          findWallet(call.state, request.sender),
        )
        Object.assign(member, { paid: amount, status: 'Confirmed' })
        return { TransactionReference: sent.reference }
      },
    ),
  },
})
