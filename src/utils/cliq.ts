/** From this day on, in the phone's own calendar, only wallets that joined CliQ send money. */
const membersOnlyFrom = new Date(2024, 8, 15)

/** How a wallet stands to CliQ: it has joined, it still has time to, or it is too late. */
export function cliqMembership(
  { IsCliqRegistered }: { IsCliqRegistered?: string },
  today = new Date(),
) {
  if (!['false', '0'].includes(String(IsCliqRegistered))) return 'joined'
  return today < membersOnlyFrom ? 'due' : 'late'
}
