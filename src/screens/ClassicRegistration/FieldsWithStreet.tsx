import LocateFixed from 'lucide/dist/esm/icons/locate-fixed.mjs'
import type { ComponentProps } from 'react'
import { t } from '../../i18n'
import { location } from '../../platform/location'
import { addressAt, isInJordan } from '../../services/maps'
import { AppColors } from '../../shared/colors'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { VQTextField, type VQTextFieldProps } from '../../shared/components/fields/VQTextField'
import { locationPermission } from '../../shared/permissions'
import { useStep } from '../../shared/useStep'

type Props = Omit<VQTextFieldProps, 'type' | 'onChange'> & {
  onChange: (street: string) => void
}

/** A street in Latin letters, typed or taken from where the phone is. */
function StreetField({ onChange, ...field }: Props) {
  const { run } = useStep()
  const fillIn = () =>
    run(async ({ ask, wait, tell }) => {
      if (!(await wait(locationPermission())))
        return tell({ icon: 'error', text: t('Registration.LocationNeeded') })
      const notFound = () => tell({ icon: 'error', text: t('Registration.StreetNotFound') })
      const position = await wait(location.current().catch(() => undefined))
      if (!position) return notFound()
      const address = await ask(addressAt(position), { onRefused: notFound })
      const [street] = address.street.split(',')
      if (!street || !isInJordan(address)) return notFound()
      return () => onChange(street)
    })
  return (
    <VQTextField
      type="input"
      isFocus
      maxLength={150}
      {...field}
      onChange={onChange}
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

type Fields<Values extends object> = ComponentProps<typeof FormFields<Values>>

type PageProps<Values extends object> = {
  page: Fields<Values>['form'] & Pick<Fields<Values>, 'asked'>
}

/** The questions of a page that asks for a street, the one answer that it draws by itself. */
export function FieldsWithStreet<Values extends object>({ page }: PageProps<Values>) {
  const { asked, values } = page
  const street = asked.find(({ as }) => as === 'own')
  const own = street && {
    [street.name as string]: (
      <StreetField
        {...(page.field(street.name) as object as Props)}
        title={street.title}
        placeholder={street.placeholder}
        editable={street.isEditable?.(values)}
      />
    ),
  }
  return <FormFields asked={asked} form={page} own={own as Fields<Values>['own']} />
}
