/** The wallet that the screens show. The store tells it when it starts. */
let ask = (): string | undefined => undefined

export const setShownWalletSource = (source: () => string | undefined) => {
  ask = source
}
export const shownWalletID = () => ask()
