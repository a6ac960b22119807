import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { FetchWalletInfo_New } from '../../services/kycInquiry'
import { Badge, urgent } from '../../shared/components/content/Badge'
import { ForwardIcon } from '../../shared/components/content/Icon'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'

const needUpdate = { text: 'UpdateKYCNew.NeedUpdate', fill: urgent } as const
const underReview = { text: 'UpdateKYCNew.UnderReview', fill: '#6B6C7E' } as const
const upToDate = { text: 'UpdateKYCNew.UpToDate', fill: '#00805F' } as const

/** Badges by the status of the holder's data. Other statuses have none. */
const badges: Record<string, typeof needUpdate | typeof underReview | typeof upToDate> = {
  '0': needUpdate,
  '4': needUpdate,
  '5': needUpdate,
  '6': needUpdate,
  '10': needUpdate,
  '3': underReview,
  '7': underReview,
  '1': upToDate,
}

/** Badge in the menu that says whether the holder's data is up to date. */
export function KycBadge() {
  const record = useAnswer(FetchWalletInfo_New, { InquiryType: '1=>NormalInquiry' })
  const badge = badges[record.data?.ContractStatus ?? '']
  return (
    <View style={styles.end}>
      {badge && <Badge fill={badge.fill}>{t(badge.text)}</Badge>}
      <ForwardIcon />
    </View>
  )
}

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center', gap: space.s },
})
