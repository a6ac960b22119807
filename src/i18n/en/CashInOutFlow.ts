export default {
  AmountRequired: 'Amount is required',
  CashOutHeader: 'Cash Out through ',
  Balance: 'Balance: ',
  From: 'From',
  Amount: 'Amount',
  ConfirmButton: 'Confirm',
}
