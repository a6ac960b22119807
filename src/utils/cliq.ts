/** From this day on, by the phone's calendar, only wallets that have joined CliQ can send money. */
const membersOnlyFrom = new Date(2024, 8, 15)

/** The CliQ membership of a wallet: "joined", "due" before the deadline, or "late" after it. */
export function cliqMembership(
  { IsCliqRegistered }: { IsCliqRegistered?: string },
  today = new Date(),
) {
  if (!['false', '0'].includes(String(IsCliqRegistered))) return 'joined'
  return today < membersOnlyFrom ? 'due' : 'late'
}
