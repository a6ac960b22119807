/** The kinds of identity papers, by the server's codes. */
export const idTypes = {
  gazaStrip: '333',
  sonsOfJordanianWomen: '444',
  temporaryPassport: '555',
  refugees: '666',
  nationalId: '777',
  passport: '888',
} as const
