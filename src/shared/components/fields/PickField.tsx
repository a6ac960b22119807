import { NavigationContext } from '@react-navigation/core'
import ChevronDown from 'lucide/dist/esm/icons/chevron-down.mjs'
import { useContext, useState, type ReactNode } from 'react'
import { AppColors } from '../../colors'
import { useLive } from '../../live'
import { useLook } from '../../look'
import { answerOf, type Choices } from '../../useAnswer'
import { Icon } from '../content/Icon'
import { asListed, rowText } from '../lists/rowText'
import { PickSheet } from '../popups/PickSheet'
import { VQTextField, type VQTextFieldProps } from './VQTextField'

type Props<Row> = Pick<
  VQTextFieldProps,
  'title' | 'placeholder' | 'error' | 'description' | 'editable' | 'ref'
> & {
  rows: Choices<Row>
  /** The property that is shown and searched: a text, or an object with both languages. */
  show: keyof Row & string
  value?: Row | null
  onChange?: (row: Row) => void
  /** The title of the list. */
  listTitle?: string
  /** Shown before a row's text. */
  image?: (row: Row) => ReactNode
}

/** Picks one row of a list: on a separate page, or in a sheet where the look is "filled". */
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
  const isFilled = useLook() === 'filled'
  const [isOpen, setOpen] = useState(false)
  const pick = (row: Row) => onChange?.(row)
  const open = () => {
    if (isFilled) return setOpen(true)
    screen?.navigate('SearchPicker', {
      itemsData,
      nameProp: show,
      title: listTitle,
      image,
      onItemSelected: pick,
    })
  }
  const chosen = value && asListed(value, answerOf(rows).data, show)
  return (
    <>
      <VQTextField
        {...field}
        value={chosen && rowText(chosen, show)}
        onPress={open}
        rightIcon={
          field.editable !== false && (
            <Icon of={ChevronDown} size={20} color={AppColors.outlineBlue} />
          )
        }
      />
      {isFilled && (
        <PickSheet
          visible={isOpen}
          onClose={() => setOpen(false)}
          title={listTitle || field.title}
          {...{ rows, show, image }}
          chosen={chosen}
          onPick={pick}
        />
      )}
    </>
  )
}
