import { useContext, useState } from 'react'
import { NavigationContext } from '@react-navigation/core'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import { CheckBox } from '../../shared/components/choices/CheckBox'
import { ContactPicker } from '../../shared/components/people/ContactPicker'
import { MobileNumberInput } from '../../shared/components/fields/MobileNumberInput'
import { Sheet } from '../../shared/components/popups/Sheet'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { space } from '../../shared/theme'
import { useForm } from '../../shared/useForm'
import type { PhoneContact } from '../../store/flowForms'
import { noteNumberReplaceRegEx, onlyCharacterReg } from '../../utils/inputRules'
import { getMobileNumber } from '../../utils/mobileNumbers'
import { requiredOnSubmit, email, matches, required } from '../../utils/rules'

const nothingTyped = { name: '', phoneNumber: '', rec_email: '', email: '', note: '' }
type VoucherPurchase = typeof nothingTyped

/** What was typed, for the component above the form: the form is unmounted while its sheet is closed. */
export const useTypedPurchase = () => useState(nothingTyped)

type Props = {
  typed: ReturnType<typeof useTypedPurchase>
  isGift: boolean
  setGift: (isGift: boolean) => void
  onSubmit: (purchase: VoucherPurchase) => void
}

const SAMPLE = 'name@example.com'

const emailField = (maxLength: number) => ({
  maxLength,
  check: [email(t('Registration.EmailValidation'))],
  rules: [email(t('DigitalVoucher.EmailError'))],
})

/** Asks whether the voucher is a gift, and where to send it. */
export function VoucherPurchaseForm({ typed, isGift, setGift, onSubmit }: Props) {
  const navigation = useContext(NavigationContext)
  const [takeContact, setTakeContact] = useState<(contact: PhoneContact) => void>()
  const closeContacts = () => setTakeContact(undefined)
  const isVisible = () => isGift
  const { field, submit } = useForm({
    initial: nothingTyped,
    held: typed,
    fields: {
      name: {
        isVisible,
        filter(text, before) {
          const name = onlyCharacterReg(text)
          return name.length === text.length ? name : before
        },
        maxLength: 40,
        rules: [required(t('DigitalVoucher.EnterRecipientName'))],
      },
      phoneNumber: {
        isVisible,
        ...requiredOnSubmit(
          t('DigitalVoucher.PhoneError'),
          matches(
            (number) => !!getMobileNumber(number),
            t('General.Errors.PleaseEnterACorrectMobileNumber'),
          ),
        ),
      },
      rec_email: { isVisible, ...emailField(50) },
      email: emailField(70),
      note: { filter: noteNumberReplaceRegEx, maxLength: 100 },
    },
    onSubmit: (purchase) =>
      onSubmit({
        ...purchase,
        phoneNumber: getMobileNumber(purchase.phoneNumber),
        rec_email: purchase.rec_email.trim(),
        email: purchase.email.trim(),
      }),
  })

  return (
    <>
      <CheckBox
        title={t('DigitalVoucher.SendItAsAGift')}
        value={isGift}
        onChange={setGift}
        containerStyle={styles.gift}
      />
      {isGift && (
        <>
          <VQTextField
            title={t('DigitalVoucher.RecipientName')}
            placeholder={t('DigitalVoucher.EnterRecipientName')}
            autoComplete="off"
            {...field('name')}
          />
          <MobileNumberInput
            navigation={navigation as never}
            openContacts={(take) => setTakeContact(() => take)}
            isNumber
            textTitle={t('DigitalVoucher.MobileNumber')}
            placeholder={t('DigitalVoucher.EnterMobileNumber')}
            {...field('phoneNumber')}
          />
          <VQTextField
            title={t('DigitalVoucher.RecipientEmail')}
            placeholder={SAMPLE}
            keyboardType="email-address"
            autoComplete="off"
            {...field('rec_email')}
          />
        </>
      )}
      <VQTextField
        title={t('DigitalVoucher.Email')}
        placeholder={SAMPLE}
        keyboardType="email-address"
        autoComplete="email"
        {...field('email')}
      />
      <VQTextField
        title={t('DigitalVoucher.Note')}
        placeholder={t('DigitalVoucher.WriteHere')}
        {...field('note')}
      />
      <VQButton
        type="solid"
        title={t('DigitalVoucher.BuyNow')}
        onPress={submit}
        mainStyle={styles.buy}
      />
      <Sheet
        visible={!!takeContact}
        onClose={closeContacts}
        label={t('General.SelectContact')}
        height="90%"
        scrolls={false}
        style={styles.contacts}
      >
        <ContactPicker
          navigation={{ canGoBack: () => true, goBack: closeContacts }}
          selectSingleContact
          isShowNavbar={false}
          onSubmit={(contact) => {
            takeContact?.(contact)
            closeContacts()
          }}
        />
      </Sheet>
    </>
  )
}

const styles = StyleSheet.create({
  gift: { marginVertical: space.m },
  buy: { marginTop: space.l, marginBottom: space.s },
  contacts: { flexGrow: 1, paddingHorizontal: 0 },
})
