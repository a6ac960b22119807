/** The server's settings that the client asks for by name. */
export const Configuration = {
  ApplePay: 'ApplePay',
  DailyLogin: 'DailyLogin',
  GoogleMapKey: 'GoogleMapKey',
  EnableTokenRegistration: 'EnableTokenRegistration',
} as const
