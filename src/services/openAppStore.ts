import { links } from '../platform/links'

/** Opens the client's page in the phone's app store; false when the phone could not. */
export const openAppStore = () =>
  links.openStorePage().then(
    () => true,
    () => false,
  )
