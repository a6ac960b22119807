import { useState } from 'react'
import { View } from 'react-native'
import { t } from '../../i18n'
import { CheckBox } from '../../shared/components/choices/CheckBox'
import { ChoiceCarousel } from '../../shared/components/choices/ChoiceCarousel'
import { FilterButtons } from '../../shared/components/choices/FilterButtons'
import { VQSwitch } from '../../shared/components/choices/VQSwitch'
import { Segments } from '../../shared/components/choices/Segments'
import { Slider } from '../../shared/components/choices/Slider'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { yesOrNo } from '../../shared/askedFields'
import { AppText } from '../../shared/components/content/AppText'
import { space } from '../../shared/theme'
import { State } from '../State'

export function Choices() {
  const [isOn, setOn] = useState(true)
  const [period, setPeriod] = useState('Today')
  const [answer, setAnswer] = useState('')
  const [limit, setLimit] = useState(200)
  const [size, setSize] = useState('M')
  const terms = t('TapToPay.TermsandConditions')
  return (
    <>
      <State name="CheckBox">
        <CheckBox value={isOn} onChange={setOn} title={terms} />
        <CheckBox title={terms} />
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
      <State name="ChoiceField: open, read-only">
        {[true, false].map((editable) => (
          <ChoiceField
            key={String(editable)}
            isRow
            title={t('NewRegistration.Confirm')}
            options={yesOrNo('yes', 'no')}
            value={answer}
            onChange={setAnswer}
            editable={editable}
            error=""
          />
        ))}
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
        <ChoiceCarousel label="Sizes" share={0.25} chosen={size} onChoose={setSize}>
          {['S', 'M', 'L'].map((text) => (
            <AppText key={text} bold={false} size="title" textAlign="center">
              {text}
            </AppText>
          ))}
        </ChoiceCarousel>
      </State>
    </>
  )
}
