/** The codes in the login reply that say why a registration was rejected. */
export const RejectReasons = {
  InValidCustomerInfo: '1',
  InValidIDImage: '2',
  InValidSelfieImages: '3',
  InValidImages: '4',
  InValidAdditionalImage: '5',
} as const
