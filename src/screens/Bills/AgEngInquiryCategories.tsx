import Info from 'lucide/dist/esm/icons/info.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isRTL, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { VQBillBillInquiryV1, type MemberBill } from '../../services/bills'
import { AppColors } from '../../shared/colors'
import { Amount } from '../../shared/components/content/Amount'
import { AmountField } from '../../shared/components/fields/AmountField'
import { AppText } from '../../shared/components/content/AppText'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { Panel } from '../../shared/components/content/Panel'
import { Sheet } from '../../shared/components/popups/Sheet'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { ink, space } from '../../shared/theme'
import { useForm } from '../../shared/useForm'
import { withoutBlanks } from '../../utils/inputRules'
import { toFils } from '../../utils/amounts'
import { associationTitle } from './AgEngAssociationBills'
import { InquiryScreen } from './InquiryScreen'
import { useInquiry } from './useInquiry'

const BillerCode = '1004'

/** Inquires about a bill of the agricultural engineers' association, and asks how much of it to pay. */
export function AgEngInquiryCategories({
  navigation,
  route,
}: ScreenProps<'AgEngInquiryCategories'>) {
  const { serviceType, serviceTypeAr, serviceTypeEn } = route.params
  const inquire = useInquiry()
  const [found, setFound] = useState<MemberBill & { billingNo: string }>()
  const [isExplained, setExplained] = useState(false)
  const due = toFils(found?.dueAmnt)

  const { field, values, set, refuse, submit } = useForm({
    initial: { billNumber: '', amountToPay: '' },
    fields: {
      billNumber: { filter: withoutBlanks, maxLength: 8 },
      amountToPay: {
        isVisible: () => !!found,
        check: [],
        rules: [(amount) => !(toFils(amount) > 0) && t('Bills.InvalidAmount')],
      },
    },
    onSubmit({ billNumber, amountToPay }) {
      if (found)
        return navigation.navigate('PaymentScreen', {
          dataToProcess: {
            paymentType: 'AgriEng',
            AgriEngData: {
              Billercode: BillerCode,
              billingNo: found.billingNo,
              dueAmnt: amountToPay,
              Name: found.Name,
              serviceTypeText: isRTL() ? serviceTypeAr : serviceTypeEn,
              service_type: serviceType,
            },
            IsHaveReceipt: false,
            IsPromoCode: false,
          },
        })
      void inquire(
        () => VQBillBillInquiryV1({ BillerCode, BillingNo: billNumber, ServiceType: serviceType }),
        ({ ExtraData }) => {
          setFound({ ...ExtraData, billingNo: billNumber })
          set({ amountToPay: '' })
        },
        () => refuse('billNumber', t('Bills.InvalidBillNumber')),
      )
    },
  })
  const number = field('billNumber')
  const amount = field('amountToPay')

  return (
    <>
      <InquiryScreen
        title={t('Bills.Inquiry')}
        heading={associationTitle({ english: serviceTypeEn, arabic: serviceTypeAr })}
        hasOpenBalance
        action={found && t('Bills.Confirm')}
        isDisabled={!!found && !values.amountToPay}
        onInquire={submit}
      >
        <VQTextField
          title={t('Bills.BillNumber')}
          placeholder={t('Bills.EnterBillNumber')}
          {...number}
          onChange={(text) => {
            number.onChange(text)
            // The bill that was found belongs to the previous number.
            setFound(undefined)
          }}
        />
        {found && (
          <>
            <Panel style={styles.due}>
              <View style={styles.title}>
                <AppText size="label" color={ink.soft}>
                  {t('Bills.TotalAmount')}
                </AppText>
                <IconButton
                  of={Info}
                  size={20}
                  color={AppColors.outlineBlue}
                  label={t('Bills.PayAmount')}
                  onPress={() => setExplained(true)}
                />
              </View>
              <Amount fils={due} size="title" />
            </Panel>
            <AmountField
              title={t('Bills.AmountToPay')}
              {...amount}
              onChange={(text) => {
                if (toFils(text) > due) refuse('amountToPay', t('Bills.Exceeds allowed amount'))
                else amount.onChange(text)
              }}
            />
          </>
        )}
      </InquiryScreen>
      <Sheet visible={isExplained} onClose={() => setExplained(false)} title={t('Bills.PayAmount')}>
        <AppText size="label" color={ink.soft}>
          {t('Bills.feesInfo')}
        </AppText>
      </Sheet>
    </>
  )
}

const styles = StyleSheet.create({
  due: { marginBottom: space.xl },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
