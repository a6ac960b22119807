/**
 * Returns the code that the server knows, the part before "=>": "205=>TransferMoneyIndividual" is
 * "205".
 */
export const codeOf = (value: string) => value.split('=>')[0]!
