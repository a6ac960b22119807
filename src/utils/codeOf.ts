/** The number before "=>" is what the server knows: "205=>TransferMoneyIndividual" is "205". */
export const codeOf = (value: string) => value.split('=>')[0]!
