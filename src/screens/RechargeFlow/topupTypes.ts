import type { LocalizedText } from '../../i18n'
import { t } from '../../i18n'
import type { TopUpData } from '../../payments/descriptor'
import type { Topups, TopupService } from '../../services/topups'
import type { Operator } from '../../utils/mobileNumbers'

type NetworkData = Extract<TopUpData, { eFawateercomTopupData: object }>['eFawateercomTopupData']

/** One amount that a line can be topped up with. The operator's own are priced before the payment. */
export type TopupAmount = { name: string | LocalizedText } & (
  { voucher: { type: string; taxedAmount: string } } | { network: NetworkData }
)
export type TopupType = { name: string | LocalizedText; amounts: TopupAmount[] }

function ownTypes(vouchers: Topups['voza']): TopupType[] {
  const names = [...new Set(vouchers.map(({ type }) => type))]
  return names.map((name) => ({
    name,
    amounts: vouchers
      .filter(({ type }) => type === name)
      .map(({ type, amount, taxedAmount }) => ({
        name: `${amount} ${t('currency').trim()}`,
        voucher: { type, taxedAmount },
      })),
  }))
}

const networkTypes = (services: TopupService[]): TopupType[] =>
  services.map(({ serviceName, serviceType, code, servicesOptions }) => ({
    name: serviceName,
    amounts: servicesOptions.map(({ name, identifier }) => ({
      name,
      network: { serviceType, prepaidCat: identifier, billerCode: code },
    })),
  }))

/** What each operator's lines can be topped up with. */
export const topupTypes = ({ voza, orange, umniah }: Topups): Record<Operator, TopupType[]> => ({
  Voza: ownTypes(voza),
  Orange: networkTypes(orange),
  Umniah: networkTypes(umniah),
})
