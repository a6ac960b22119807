import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { FetchWalletInfo_New } from '../../services/kycInquiry'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { ForwardIcon } from '../../shared/components/content/Icon'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'

const needUpdate = { text: 'UpdateKYCNew.NeedUpdate', fill: '#DB0D89' } as const
const underReview = { text: 'UpdateKYCNew.UnderReview', fill: '#6B6C7E' } as const
const upToDate = { text: 'UpdateKYCNew.UpToDate', fill: '#00805F' } as const

/** What each state of the holder's record is called; the others have no name. */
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

/** The end of the row that leads to the holder's record: whether it is up to date. */
export function KycBadge() {
  const record = useAnswer(FetchWalletInfo_New, { InquiryType: '1=>NormalInquiry' })
  const badge = badges[record.data?.ContractStatus ?? '']
  return (
    <View style={styles.end}>
      {badge && (
        <View style={[styles.badge, { backgroundColor: badge.fill }]}>
          <AppText bold size="small" color={AppColors.white}>
            {t(badge.text)}
          </AppText>
        </View>
      )}
      <ForwardIcon />
    </View>
  )
}

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  badge: { borderRadius: 10, paddingHorizontal: space.s, paddingVertical: 2 },
})
