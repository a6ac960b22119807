import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Tickets from 'lucide/dist/esm/icons/tickets.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { device } from '../../platform/device'
import { useSafeAreaInsets } from '../../platform/safeArea'
import { getDigitalVouchers, type DigitalVoucher } from '../../services/digitalVouchers'
import { AppColors } from '../../shared/colors'
import { AnnouncedText } from '../../shared/components/content/Announced'
import { PageName } from '../../shared/components/content/Heading'
import { BackIcon } from '../../shared/components/content/Icon'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { Notice } from '../../shared/components/pages/Notice'
import { Following, Pages, usePages } from '../../shared/components/content/Pages'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ScreenHeight } from '../../shared/screen'
import { ink, raised, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { fetchDigitalVoucherRegions } from '../../store/contentSlices'
import { Backdrop } from './Backdrop'
import { VoucherPopup } from './VoucherPopup'
import { VoucherSlide } from './VoucherSlide'

const SHARE = device.os === 'ios' ? 0.7 : 0.74
/** The id of the region for vouchers without one. */
const DEFAULT_REGION = '637825000441286034'

/** The vouchers of one provider, with the form to buy them. */
export default function VoucherDetails({ navigation, route }: ScreenProps<'VoucherDetails'>) {
  const { provider, selectedItem } = route.params
  const { top } = useSafeAreaInsets()
  const vouchers = useAnswer(getDigitalVouchers, provider)
  const regions = useAnswer(fetchDigitalVoucherRegions)
  const [chosen, setChosen] = useState<DigitalVoucher>()
  const [isBuying, setBuying] = useState(false)
  const region =
    chosen?.digitalVoucherRegions ??
    regions.data?.find(({ requestId }) => requestId === DEFAULT_REGION)

  return (
    <View style={styles.page}>
      <PageName>{t('DigitalVoucher.Title')}</PageName>
      <AnswerView
        answer={vouchers}
        isEmpty={!vouchers.data?.length}
        waiting={
          <AnnouncedText size="body" color={ink.soft} style={styles.loading}>
            {t('DigitalVoucher.Loading')}
          </AnnouncedText>
        }
      >
        {(rows) =>
          rows.length ? (
            <Slides
              vouchers={rows}
              selected={selectedItem}
              onBuy={(voucher) => {
                setChosen(voucher)
                setBuying(true)
              }}
            />
          ) : (
            <Notice
              fills
              art={<IconArt of={Tickets} size={140} />}
              heading={t('DigitalVoucher.NoVouchers')}
            />
          )
        }
      </AnswerView>
      <Touchable
        label={t('General.Back')}
        onPress={() => navigation.goBack()}
        style={[styles.back, { top: Math.max(top, space.l) }]}
      >
        <BackIcon />
      </Touchable>
      {chosen && (
        <VoucherPopup
          visible={isBuying}
          onClose={() => setBuying(false)}
          voucher={chosen}
          voucherRegion={region}
          navigation={navigation}
        />
      )}
    </View>
  )
}

type SlidesProps = {
  vouchers: DigitalVoucher[]
  selected?: string
  onBuy: (voucher: DigitalVoucher) => void
}

function Slides({ vouchers, selected, onBuy }: SlidesProps) {
  const pages = usePages(SHARE)
  const start = useEffectEvent(() => {
    const index = vouchers.findIndex(({ requestId }) => requestId === selected)
    if (index > 0) pages.go(index, true)
  })
  useEffect(() => start(), [])
  return (
    <>
      <Backdrop pages={pages} covers={vouchers.map(({ coverImage }) => coverImage)} />
      <Pages pages={pages} label={t('DigitalVoucher.Title')}>
        {vouchers.map((voucher, index) => (
          <Following
            key={voucher.requestId}
            pages={pages}
            at={[index - 1, index, index + 1]}
            y={[50, 0, 50]}
            style={styles.slide}
          >
            <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
              <VoucherSlide voucher={voucher} onBuy={() => onBuy(voucher)} />
            </ScrollView>
          </Following>
        ))}
      </Pages>
    </>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.backgroundGray, overflow: 'hidden' },
  loading: { margin: 'auto' },
  back: {
    position: 'absolute',
    start: space.l,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.white,
    ...raised,
  },
  slide: { flex: 1 },
  content: { paddingTop: ScreenHeight * 0.19, paddingBottom: space.xxl, paddingHorizontal: 10 },
})
