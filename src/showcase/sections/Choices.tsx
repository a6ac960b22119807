import { useState } from 'react'
import { View } from 'react-native'
import { RadioButton } from '../../components/ui/RadioButton'
import { SquircleCheckBox } from '../../components/ui/SquircleCheckBox'
import { t } from '../../i18n'
import { CheckBox } from '../../shared/components/choices/CheckBox'
import { ChoiceCarousel } from '../../shared/components/choices/ChoiceCarousel'
import { FilterButtons } from '../../shared/components/choices/FilterButtons'
import { VQSwitch } from '../../shared/components/choices/VQSwitch'
import { Segments } from '../../shared/components/choices/Segments'
import { Slider } from '../../shared/components/choices/Slider'
import { AppText } from '../../shared/components/content/AppText'
import { space } from '../../shared/theme'
import { State } from '../State'

export function Choices() {
  const [isOn, setOn] = useState(true)
  const [period, setPeriod] = useState('Today')
  const [limit, setLimit] = useState(200)
  const [size, setSize] = useState(1)
  const terms = t('TapToPay.TermsandConditions')
  const question = {
    title: t('NewRegistration.Confirm'),
    value1: t('General.yes'),
    value2: t('General.no'),
  }
  return (
    <>
      <State name="CheckBox">
        <CheckBox selected={isOn} onChange={setOn} title={terms} />
        <CheckBox title={terms} />
      </State>
      <State name="SquircleCheckBox">
        <View style={{ flexDirection: 'row', gap: space.l }}>
          <SquircleCheckBox isChecked />
          <SquircleCheckBox isChecked={false} />
        </View>
      </State>
      <State name="VQSwitch: on, off, disabled">
        <View style={{ flexDirection: 'row', gap: space.l }}>
          <VQSwitch label={terms} value={isOn} onChange={setOn} />
          <VQSwitch label={terms} value={!isOn} onChange={(value) => setOn(!value)} />
          <VQSwitch label={terms} value disableSwitch />
        </View>
      </State>
      <State name={`Slider: ${limit}, disabled`}>
        <Slider label={terms} value={limit} maximumValue={500} step={5} onValueChange={setLimit} />
        <Slider label={terms} value={limit} maximumValue={500} disabled />
      </State>
      <State name="Segments">
        <Segments
          tabs={[
            { title: t('General.yes'), content: <AppText>{t('General.yes')}</AppText> },
            { title: t('General.no'), content: <AppText>{t('General.no')}</AppText> },
          ]}
        />
      </State>
      <State name="FilterButtons">
        <FilterButtons
          buttons={['Today', 'ThisWeek', 'ThisMonth', 'ThreeMonths', 'Custom'].map((period) => ({
            id: period,
            text: t(`Transactions.${period as 'Today'}`),
          }))}
          picked={period}
          onPick={setPeriod}
        />
      </State>
      <State name="ChoiceCarousel">
        <ChoiceCarousel share={0.25} chosen={size} onChoose={setSize}>
          {['S', 'M', 'L'].map((text) => (
            <AppText key={text} bold={false} size="title" textAlign="center">
              {text}
            </AppText>
          ))}
        </ChoiceCarousel>
      </State>
      <State name="RadioButton: open, read-only">
        <RadioButton {...question} />
        <RadioButton {...question} isSelected="second" readonly />
      </State>
    </>
  )
}
