export default {
  UnknownPaymentFromKnownSender: 'Unknown Payment From Known Sender',
  UnknownSender: 'Unknown Sender',
  ReturnPaymentReason: 'Return payment reason',
  Next: 'Next',
  ReturnReason: 'Return Reason',
  Destination: 'Destination',
  SenderName: 'Sender',
  IBAN: 'IBAN',
}
