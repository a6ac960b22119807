import LocateFixed from 'lucide/dist/esm/icons/locate-fixed.mjs'
import type { ComponentProps, ReactNode } from 'react'
import { t } from '../../i18n'
import { location } from '../../platform/location'
import { addressAt, isInJordan } from '../../services/maps'
import { AppColors } from '../../shared/colors'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { VQTextField, type VQTextFieldProps } from '../../shared/components/fields/VQTextField'
import { FormScreen, type FormScreenProps } from '../../shared/components/pages/FormScreen'
import { locationPermission } from '../../shared/permissions'
import { useStep } from '../../shared/useStep'

type Props = Omit<VQTextFieldProps, 'onChange'> & {
  onChange: (street: string) => void
}

/** A street in Latin letters. Its button fills in the street at the phone's position. */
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

type FieldsProps<Values extends object> = ComponentProps<typeof FormFields<Values>>

type PageProps<Values extends object> = Pick<FormScreenProps, 'title' | 'onBack' | 'heading'> & {
  /** What `useDraftPage` returns. */
  page: FieldsProps<Values>['form'] & Pick<FieldsProps<Values>, 'asked'> & { submit: () => void }
  /** The button's title; "Next" by default. */
  button?: string
  isBusy?: boolean
  children?: ReactNode
}

/** A page of the classic registration or update. It draws the fields of `page`, then its children. */
export function ClassicFormPage<Values extends object>({
  page,
  button = t('Registration.Next'),
  isBusy,
  children,
  ...screen
}: PageProps<Values>) {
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
  return (
    <FormScreen
      {...screen}
      footer={<VQButton type="solid" title={button} loading={isBusy} onPress={page.submit} />}
    >
      <FormFields asked={asked} form={page} own={own as FieldsProps<Values>['own']} />
      {children}
    </FormScreen>
  )
}
