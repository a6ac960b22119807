type Form = { customerID: string; billNumber: string }

/** The inquiry for one bill of the container terminal or, without a number, for all of a customer's. */
export const terminalBill = ({ customerID, billNumber }: Form) =>
  billNumber.trim()
    ? ({
        BillerCode: '1003',
        BillingNo: `${customerID}-${billNumber}`,
        ServiceType: 'Pay Bill Invoice',
      } as const)
    : ({ BillerCode: '1002', BillingNo: customerID, ServiceType: 'Pay Bill' } as const)
