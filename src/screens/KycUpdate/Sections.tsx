import BriefcaseBusiness from 'lucide/dist/esm/icons/briefcase-business.mjs'
import IdCard from 'lucide/dist/esm/icons/id-card.mjs'
import MapPinHouse from 'lucide/dist/esm/icons/map-pin-house.mjs'
import MessageCircleMore from 'lucide/dist/esm/icons/message-circle-more.mjs'
import WalletMinimal from 'lucide/dist/esm/icons/wallet-minimal.mjs'
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { RequiredFieldsKYC } from '../../services/kycInquiry'
import { Badge, urgent } from '../../shared/components/content/Badge'
import { Panel } from '../../shared/components/content/Panel'
import { ListItem } from '../../shared/components/lists/ListItem'
import { ink, space } from '../../shared/theme'
import { asksFor, isUpdateDue } from './inquiry'

const cards = [
  { section: 'AccountInformation', icon: WalletMinimal, route: 'AccountInformationKYC' },
  { section: 'IDInformation', icon: IdCard, route: 'IDInformationKYC' },
  { section: 'AddressInformation', icon: MapPinHouse, route: 'AddressInformationKYC' },
  { section: 'IncomeInformation', icon: BriefcaseBusiness, route: 'IncomeInformationKYC' },
  { section: 'MoreAboutYou', icon: MessageCircleMore, route: 'MoreAboutYouKYC' },
] as const

type Props = { inquiry: RequiredFieldsKYC; onOpen: (page: (typeof cards)[number]['route']) => void }

/** The sections of the record. While an update is due, they only show which of them need it. */
export function Sections({ inquiry, onOpen }: Props) {
  const isDue = isUpdateDue({ inquiry })
  return (
    <Panel style={styles.cards}>
      {cards
        .filter(({ section }) => !isDue || section !== 'AccountInformation')
        .map(({ section, icon, route }, index) => (
          <Fragment key={section}>
            {index > 0 && <View style={styles.rule} />}
            <ListItem
              icon={icon}
              title={t(`UpdateKYCNew.${section}`)}
              right={
                asksFor({ inquiry }, section) && (
                  <Badge fill={urgent}>{t('UpdateKYCNew.NeedUpdate')}</Badge>
                )
              }
              onPress={isDue ? undefined : () => onOpen(route)}
            />
          </Fragment>
        ))}
    </Panel>
  )
}

const styles = StyleSheet.create({
  cards: { paddingVertical: space.xs },
  rule: { height: 1, backgroundColor: ink.hairline },
})
