/**
 * The number of the wallet that this page shows. The store provides it, since the services don't
 * import the store.
 */
let readWalletID = (): string | undefined => undefined

export const setShownWalletSource = (source: () => string | undefined) => {
  readWalletID = source
}
export const shownWalletID = () => readWalletID()
