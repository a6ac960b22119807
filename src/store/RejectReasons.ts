/** Why a registration was rejected, as the login reply codes it. */
export const RejectReasons = {
  InValidCustomerInfo: '1',
  InValidIDImage: '2',
  InValidSelfieImages: '3',
  InValidImages: '4',
  InValidAdditionalImage: '5',
} as const
