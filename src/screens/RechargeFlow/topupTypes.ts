import { t, type LocalizedText } from '../../i18n'
import type { TopUpData } from '../../payments/descriptor'
import type { Topups, TopupService } from '../../services/topups'
import type { Operator } from '../../utils/mobileNumbers'

type ByNetwork<Data = TopUpData> = Data extends { eFawateercomTopupData: object }
  ? Omit<Data, 'recipient'>
  : never

/** A top-up of a Voza line. Its price has to be calculated before paying. */
export type Voucher = { type: string; taxedAmount: string }
type Named = {
  /** Stays the same when the list is read again, unlike names and prices. */
  id: string
  name: string | LocalizedText
}
export type TopupAmount = Named & { order: Voucher | ByNetwork }
type TopupType = Named & { amounts: TopupAmount[] }

function ownTypes(vouchers: Topups['voza']): TopupType[] {
  const names = [...new Set(vouchers.map(({ type }) => type))]
  return names.map((name) => ({
    id: name,
    name,
    amounts: vouchers
      .filter(({ type }) => type === name)
      .map(({ type, amount, taxedAmount }) => ({
        id: amount,
        name: `${amount} ${t('currency').trim()}`,
        order: { type, taxedAmount },
      })),
  }))
}

const networkTypes = (
  providerName: ByNetwork['providerName'],
  services: TopupService[],
): TopupType[] =>
  services.map(({ serviceName, serviceType, code, servicesOptions }) => ({
    id: `${code} ${serviceType}`,
    name: serviceName,
    amounts: servicesOptions.map(({ name, identifier }) => ({
      id: identifier,
      name,
      order: {
        providerName,
        eFawateercomTopupData: { serviceType, prepaidCat: identifier, billerCode: code },
      },
    })),
  }))

/** The types and amounts of top-up that each operator offers. */
export const topupTypes = (topups?: Topups): Record<Operator, TopupType[]> => ({
  Voza: ownTypes(topups?.voza ?? []),
  Orange: networkTypes('Orange', topups?.orange ?? []),
  Umniah: networkTypes('Umniah', topups?.umniah ?? []),
})
