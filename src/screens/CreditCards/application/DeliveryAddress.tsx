import MapPinHouse from 'lucide/dist/esm/icons/map-pin-house.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../../shared/colors'
import { AppText } from '../../../shared/components/content/AppText'
import { Heading } from '../../../shared/components/content/Heading'
import { Icon } from '../../../shared/components/content/Icon'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { ink, smooth, space } from '../../../shared/theme'
import { useDraftPage } from '../../../shared/useDraftPage'
import { CardPicture } from './CardPicture'
import { classByCode } from './cardClasses'
import { application } from './pages'
import { StepScreen } from './StepScreen'

/** Asks for the address to deliver the card to. */
export function DeliveryAddress() {
  const page = useDraftPage(application, 'DeliveryAddress')
  return (
    <StepScreen step={9} onNext={page.submit} isComplete={page.isComplete}>
      <View style={styles.heading}>
        <Icon of={MapPinHouse} size={28} color={AppColors.outlineBlue} />
        <Heading isPage>{t('CreditCardRequest.Delivery Address')}</Heading>
      </View>
      <FormFields asked={page.asked} form={page} />
      <View style={styles.band}>
        <AppText size="label" color={ink.strong} style={styles.words}>
          {t('CreditCardRequest.Enjoy')}
          <AppText size="label" bold color={AppColors.outlineBlue}>
            {t('CreditCardRequest.Free delivery')}
          </AppText>
          {t('CreditCardRequest.OfYourNewCard')}
        </AppText>
        <CardPicture art={classByCode(page.answers.eligibleCard).art} width={104} />
      </View>
    </StepScreen>
  )
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginBottom: 24,
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginTop: 28,
    padding: space.l,
    backgroundColor: ink.tint,
    ...smooth(16),
  },
  words: { flex: 1 },
})
