/*
 * A text field for a street with a button that looks the street up from the phone's position. The
 * lookup passes through permission, position and address in turn, and each stage that fails ends
 * it with a message and leaves the typed text alone.
 */
import LocateFixed from 'lucide/dist/esm/icons/locate-fixed.mjs'
import type { ComponentProps } from 'react'
import { t } from '../../i18n'
import { location } from '../../platform/location'
import { addressAt, isInJordan } from '../../services/maps'
import { AppColors } from '../../shared/colors'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { locationPermission } from '../../shared/permissions'
import { useStep } from '../../shared/useStep'

/**
 * The caller's onChange gets the street alone, while the text field passes it as a second
 * argument.
 */
type Props = Omit<ComponentProps<typeof VQTextField>, 'type' | 'onChange'> & {
  onChange: (street: string) => void
  /** The number that is being registered, for the log. */
  walletID: string
  /** Where the street is asked for, for the same. */
  action?: string
}

/** A street in Latin letters, typed or taken from where the phone is. */
export function StreetField({
  walletID,
  action = 'RegistrationStackScreen',
  onChange,
  ...field
}: Props) {
  const { run } = useStep()
  const fillIn = () =>
    run(async ({ ask, wait, tell }) => {
      if (!(await wait(locationPermission())))
        return tell({ icon: 'error', text: t('Registration.LocationNeeded') })
      const notFound = () => tell({ icon: 'error', text: t('Registration.StreetNotFound') })
      // A failed position becomes undefined and so ends in the same message as an address that
      // isn't found.
      const position = await wait(location.current().catch(() => undefined))
      if (!position) return notFound()
      const asker = { action, walletID }
      const address = await ask(addressAt(position, asker), { onRefused: notFound })
      if (!isInJordan(address)) return notFound()
      // Keeps what stands before the first comma: 'Rainbow Street, Amman' becomes 'Rainbow
      // Street'. The change is returned as a function instead of being made here, which leaves its
      // timing to run.
      return () => onChange(address.street.split(',')[0]!)
    })
  // Props placed before the spread are defaults that a caller may override, such as maxLength.
  // Those after it always win.
  return (
    <VQTextField
      type="input"
      placeholder={field.title}
      maxLength={150}
      {...field}
      onChange={(_, street) => onChange(street)}
      rightIcon={
        field.editable !== false && (
          <IconButton
            of={LocateFixed}
            color={AppColors.outlineBlue}
            label={t('Registration.FillInStreet')}
            onPress={() => void fillIn()}
          />
        )
      }
    />
  )
}
