import { useState } from 'react'
import { localized } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { DigitalVoucher, DigitalVoucherRegion } from '../../services/digitalVouchers'
import { ink } from '../../shared/theme'
import { AppText } from '../../shared/components/content/AppText'
import { Sheet } from '../../shared/components/popups/Sheet'
import { useTypedPurchase, VoucherPurchaseForm } from './VoucherPurchaseForm'

type Props = {
  visible: boolean
  onClose: () => void
  voucher: DigitalVoucher
  voucherRegion?: DigitalVoucherRegion
  navigation: Navigation
}

/** Asks for whom a voucher is, then opens its payment. */
export function VoucherPopup({ visible, onClose, voucher, voucherRegion, navigation }: Props) {
  const [isGift, setGift] = useState(false)
  const typed = useTypedPurchase()
  const title = localized(voucher.name)
  const description = localized(voucher.description)
  return (
    <Sheet visible={visible} onClose={onClose} title={title} height="90%">
      {!!description && (
        <AppText textAlign="center" color={ink.soft}>
          {description}
        </AppText>
      )}
      <VoucherPurchaseForm
        typed={typed}
        isGift={isGift}
        setGift={setGift}
        onSubmit={({ email, note, ...gift }) => {
          onClose()
          navigation.navigate('PaymentScreen', {
            dataToProcess: {
              paymentType: 'Digital Voucher',
              IsPromoCode: true,
              IsHaveReceipt: false,
              DigitalVoucherData: {
                price: voucher.price,
                denominationID: voucher.denominationId,
                title,
                region: localized(voucherRegion?.name),
                email,
                note,
                giftData: isGift
                  ? {
                      giftRecipientName: gift.name,
                      phoneNumber: gift.phoneNumber,
                      email: gift.rec_email,
                    }
                  : null,
              },
            },
          })
        }}
      />
    </Sheet>
  )
}
