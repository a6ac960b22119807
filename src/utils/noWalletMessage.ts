type CustomerCare = { CustomerCareShortNumber?: string; CustomerCareNumber?: string }

/** What the server says of a number that may get a wallet: the client knows it by every letter. */
export const noWalletMessage = (care: CustomerCare) =>
  `No Active wallet found ,Please register a Rudaza wallet , for more info call us at ${care.CustomerCareShortNumber} or ${care.CustomerCareNumber}`
