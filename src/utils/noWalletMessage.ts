type CustomerCare = { CustomerCareShortNumber?: string; CustomerCareNumber?: string }

/**
 * The server's message for a number that has no wallet yet and may register one. The client
 * recognises such a number by this exact text.
 */
export const noWalletMessage = (care: CustomerCare) =>
  `No Active wallet found ,Please register a Rudaza wallet , for more info call us at ${care.CustomerCareShortNumber} or ${care.CustomerCareNumber}`
