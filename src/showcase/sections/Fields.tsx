import { useNavigation } from '@react-navigation/core'
import Calendar from 'lucide/dist/esm/icons/calendar.mjs'
import { useState } from 'react'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { AppColors } from '../../shared/colors'
import { DatePickerPopUp } from '../../shared/components/popups/DatePickerPopUp'
import { Icon } from '../../shared/components/content/Icon'
import { MobileNumberInput } from '../../shared/components/fields/MobileNumberInput'
import { PressAbleSearchField } from '../../shared/components/fields/PressAbleSearchField'
import { PasswordField } from '../../shared/components/fields/PasswordField'
import { SearchField } from '../../shared/components/fields/SearchField'
import { SearchFieldWithFilter } from '../../shared/components/fields/SearchFieldWithFilter'
import { VQOTP } from '../../shared/components/fields/VQOTP'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { State } from '../State'

export function Fields() {
  const [text, setText] = useState('')
  const [date, setDate] = useState('')
  const [isDateOpen, setDateOpen] = useState(false)
  const [number, setNumber] = useState('')
  const [search, setSearch] = useState('')
  const [code, setCode] = useState('')
  const navigation = useNavigation<Navigation>()

  const name = {
    name: 'name',
    title: t('IBAN.nickname'),
    value: text,
    onChange: setText,
  }
  const mistake = t('General.Errors.PleaseEnterACorrectMobileNumber')

  return (
    <>
      <State name="VQTextField: typing, isFocus, error, not editable, errorTxt">
        <VQTextField {...name} isFocus={false} />
        <VQTextField {...name} placeholder={t('IBAN.nicknameError')} />
        <VQTextField {...name} error={mistake} description={mistake} />
        <VQTextField {...name} value="0790123456" editable={false} />
        <VQTextField {...name} height={100} multiline />
        <VQTextField {...name} errorTxt={mistake} />
      </State>
      <State name="PasswordField">
        <PasswordField value={text} onChange={setText} />
      </State>
      <State name="VQTextField that opens a pick, DatePickerPopUp">
        <VQTextField
          title={t('Login.DateOfBirth')}
          placeholder="DD/MM/YYYY"
          value={date}
          onPress={() => setDateOpen(true)}
          rightIcon={<Icon of={Calendar} size={20} color={AppColors.outlineBlue} />}
        />
        <DatePickerPopUp
          visible={isDateOpen}
          onClose={() => setDateOpen(false)}
          onButtonPress={(picked) => {
            setDate(picked)
            setDateOpen(false)
          }}
        />
      </State>
      <State name="MobileNumberInput, with the contacts behind its icon">
        <MobileNumberInput
          value={number}
          onChange={setNumber}
          navigation={navigation}
          placeholder="07XXXXXXXX"
        />
      </State>
      <State name={`VQOTP: ${code}`}>
        <VQOTP maxLength={5} onChange={setCode} />
      </State>
      <State name="VQOTP: isSecure">
        <VQOTP maxLength={4} isSecure />
      </State>
      <State name="SearchField, SearchFieldWithFilter, PressAbleSearchField">
        <SearchField searchText={search} setSearchText={setSearch} />
        <SearchFieldWithFilter onFilterPress={() => {}} style={{ marginTop: 15 }} />
        <PressAbleSearchField onPress={() => {}} />
      </State>
    </>
  )
}
