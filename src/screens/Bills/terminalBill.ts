type Form = { customerID: string; billNumber: string }

/** How the container terminal knows what is asked for: one bill, or all that a customer owes. */
export const terminalBill = ({ customerID, billNumber }: Form) =>
  billNumber.trim()
    ? ({
        BillerCode: '1003',
        BillingNo: `${customerID}-${billNumber}`,
        ServiceType: 'Pay Bill Invoice',
      } as const)
    : ({ BillerCode: '1002', BillingNo: customerID, ServiceType: 'Pay Bill' } as const)
