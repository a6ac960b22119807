import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { calculatePrepaidCard } from '../../payments/cards'
import { AnnouncedText } from '../../shared/components/content/Announced'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { LostPart } from '../../shared/components/lists/LostPart'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { shortDinars } from '../../utils/amounts'
import { PrepaidReuestTypeEnum, prepaidOrder } from './prepaidOrder'
import { CardFormFactor, type CardForm } from './programs'
import type { CardStackRoutes } from './routes'

const requestType = PrepaidReuestTypeEnum.New

/** Orders a new prepaid card or payment bracelet. */
export default function AddEditPrepaidCard({
  navigation,
}: ScreenProps<'AddEditPrepaidCard', CardStackRoutes>) {
  const [cardType, setCardType] = useState<CardForm>(CardFormFactor.Card)
  const isBracelet = cardType === CardFormFactor.Bracelet
  const [cardSize, setCardSize] = useState('Kids')
  const [cardColor, setCardColor] = useState('Black')
  const fee = useAnswer(calculatePrepaidCard, {
    amount: '0',
    PrepaidData: { requestType, cardType },
  })

  const choose = (next: CardForm) => {
    if (next === cardType) return
    setCardType(next)
    setCardSize('Kids')
    setCardColor('Black')
  }
  const order = () =>
    navigation.navigate('PaymentScreen', {
      dataToProcess: prepaidOrder({
        requestType,
        cardType,
        ...(isBracelet && { cardSize, cardColor }),
      }),
    })

  return (
    <FormScreen
      title={t('cards.myCard')}
      heading={t('cards.SelectTypeOfCard').trim()}
      isFooterPinned
      footer={<VQButton type="solid" title={t('cards.Next')} onPress={order} />}
    >
      <View style={styles.choices}>
        <ChoiceField
          options={[
            { value: CardFormFactor.Card, text: t('cards.Classic') },
            { value: CardFormFactor.Bracelet, text: t('cards.Bracelet') },
          ]}
          value={cardType}
          onChange={choose}
        />
        {isBracelet && (
          <>
            <ChoiceField
              isRow
              title={t('cards.Size')}
              options={[
                { value: 'Kids', text: t('cards.Small') },
                { value: 'Adult', text: t('cards.Large') },
              ]}
              value={cardSize}
              onChange={setCardSize}
            />
            <ChoiceField
              isRow
              title={t('cards.Colour')}
              options={[
                { value: 'Black', text: t('cards.Black'), color: '#111111' },
                { value: 'Pink', text: t('cards.Pink'), color: '#DB0D89' },
                { value: 'MintGreen', text: t('cards.MintGreen'), color: '#00DECF' },
              ]}
              value={cardColor}
              onChange={setCardColor}
            />
          </>
        )}
        {fee.data || fee.isLoading ? (
          <AnnouncedText size="heading" color={ink.strong}>
            {fee.data
              ? t('cards.PrepaidCardIssuance').replace('###', shortDinars(fee.data.fees))
              : ' '}
          </AnnouncedText>
        ) : (
          <LostPart answer={fee}>{t('cards.FeeUnknown')}</LostPart>
        )}
      </View>
    </FormScreen>
  )
}

const styles = StyleSheet.create({ choices: { gap: space.l } })
