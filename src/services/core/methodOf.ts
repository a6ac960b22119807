const upperCaseServices = `
  RudazaBalance RudazaCardsList RudazaRuzOvErivHistory VQ_CC_CardsList VQ_CC_GetAListCompany
  VQ_CC_GetCardType VQ_CC_GetContractType VQ_CC_GetDeliveryMethods VQ_CC_GetEducationallevel
  VQ_CC_GetEmploymentLevel VQ_CC_GetMaritalStatus VQ_CC_GetMonthlyPaymnet VQ_CC_GetRequestsInfo
  VQ_CC_GetWorkSector VQ_CLIQAliasResolve VQ_GetAreas VQ_GetCorpOperationPurposes
  VQ_GetIndvOperationPurposes VQ_GetOperationPurposes VQ_GetParticipants
  VQ_GetVoucherTypesTransHistory VQ_GetVozaShops VQ_GetWalletAliases VQ_IR_GetCancelReasons
  VQ_IR_GetCountrycurrencies VQ_IR_GetDeliveryService VQ_IR_GetDeliveryTemplate VQ_IR_GetDestCountry
  VQ_IR_GetIRReasons VQ_IR_GetMexicoCityState VQ_IR_GetRemittancerecipient VQ_IR_GetUSAStates
  VQ_IR_recipient_Relationship VQ_TransHistoryPOST VQUpdateBasicWallImages
`
  .trim()
  .split(/\s+/)

/**
 * The HTTP method that a private call names: "POST" for the services above, "post" for all others.
 */
export const methodOf = (apiName: string) => (upperCaseServices.includes(apiName) ? 'POST' : 'post')
