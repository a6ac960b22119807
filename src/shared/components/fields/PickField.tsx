import { NavigationContext } from '@react-navigation/core'
import ChevronDown from 'lucide/dist/esm/icons/chevron-down.mjs'
import { useContext, type ReactNode } from 'react'
import { Keyboard } from 'react-native'
import { AppColors } from '../../colors'
import { useLive } from '../../live'
import { answerOf, type Choices } from '../../useAnswer'
import { Icon } from '../content/Icon'
import { asListed, rowText } from '../lists/rowText'
import { VQTextField, type VQTextFieldProps } from './VQTextField'

type Props<Row> = Pick<
  VQTextFieldProps,
  'name' | 'title' | 'placeholder' | 'error' | 'description' | 'editable' | 'ref'
> & {
  rows: Choices<Row>
  /** The member that is shown and searched: a text, or one in both languages. */
  show: keyof Row & string
  value?: Row | null
  onChange?: (name: string, row: Row) => void
  /** The heading of the list. */
  listTitle?: string
  /** Drawn before a row's text. */
  image?: (row: Row) => ReactNode
}

/** One row of a list, picked on a page of its own with a search. */
export function PickField<Row extends object>({
  rows,
  show,
  value,
  onChange,
  listTitle,
  image,
  ...field
}: Props<Row>) {
  const screen = useContext(NavigationContext)
  const itemsData = useLive(rows)
  const open = () => {
    Keyboard.dismiss()
    screen?.navigate('SearchPicker', {
      itemsData,
      nameProp: show,
      title: listTitle,
      image,
      onItemSelected: (row: Row) => onChange?.(field.name ?? '', row),
    })
  }
  return (
    <VQTextField
      isFocus
      {...field}
      value={value && rowText(asListed(value, answerOf(rows).data ?? [], show), show)}
      onPress={open}
      rightIcon={<Icon of={ChevronDown} size={20} color={AppColors.outlineBlue} />}
    />
  )
}
