export default {
  BeSecure: 'Be secure',
  StaySecure: 'Stay secure and enjoy the app!',
  StaySecureDetils: 'You can view your full card number, CVV and expiry date in the app.',
  StaySecureImportant: 'Some important tips to keep your card safe:',
  StaySecure_DontShare: 'Don’t share your card details with anyone.',
  StaySecure_NeverSave: 'Never save your card details on your phone.',
  StaySecure_AvoidTaking: 'Avoid taking screenshots of your card details.',
  StaySecure_MakeSure: 'Make sure no one can see your screen while you view your card details.',
}
