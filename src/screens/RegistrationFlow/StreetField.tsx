import type { ComponentProps } from 'react'
import { VQTextField } from '../../shared/components/fields/VQTextField'

type Props = Omit<ComponentProps<typeof VQTextField>, 'type'>

/** A street or neighbourhood in Latin letters. */
export const StreetField = (field: Props) => (
  <VQTextField type="input" placeholder={field.title} maxLength={150} {...field} />
)
