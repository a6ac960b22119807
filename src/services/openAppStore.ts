import { links } from '../platform/links'

/** Opens the client's page in the app store. Returns false if that failed. */
export const openAppStore = () =>
  links.openStorePage().then(
    () => true,
    () => false,
  )
