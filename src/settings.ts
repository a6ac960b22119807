/**
 * The build settings. Their values come from `.env` or, where it has none, from `.env.example`;
 * `metro.config.js` hands them to the bundler, which writes them into the build.
 */
export const settings = {
  API_URL: process.env.EXPO_PUBLIC_API_URL ?? '',
  APP_URL: process.env.EXPO_PUBLIC_APP_URL ?? '',
  EnsaltKey: process.env.EXPO_PUBLIC_EnsaltKey ?? '',
  EnIVKey: process.env.EXPO_PUBLIC_EnIVKey ?? '',
  EncryptKeyPinCode: process.env.EXPO_PUBLIC_EncryptKeyPinCode ?? '',
  DePasswordKey: process.env.EXPO_PUBLIC_DePasswordKey ?? '',
  DesaltKey: process.env.EXPO_PUBLIC_DesaltKey ?? '',
  DeIVKey: process.env.EXPO_PUBLIC_DeIVKey ?? '',
  isPROD: process.env.EXPO_PUBLIC_isPROD === 'true',
  CustomerCareShortNumber: process.env.EXPO_PUBLIC_CustomerCareShortNumber ?? '',
  CustomerCareNumber: process.env.EXPO_PUBLIC_CustomerCareNumber ?? '',
  ProductWebHost: process.env.EXPO_PUBLIC_ProductWebHost ?? '',
  HiddenServicesWalletId: process.env.EXPO_PUBLIC_HiddenServicesWalletId ?? '',
  PUBLIC_IP_URL: process.env.EXPO_PUBLIC_PUBLIC_IP_URL ?? '',
  GEO_IP_URL: process.env.EXPO_PUBLIC_GEO_IP_URL ?? '',
  REMOTE_CONFIG_URL: process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL ?? '',
  AppStorePage: process.env.EXPO_PUBLIC_AppStorePage ?? '',
  AppStorePageUS: process.env.EXPO_PUBLIC_AppStorePageUS ?? '',
  PlayStorePage: process.env.EXPO_PUBLIC_PlayStorePage ?? '',
  AppGalleryPage: process.env.EXPO_PUBLIC_AppGalleryPage ?? '',
  MAP_TILES_URL: process.env.EXPO_PUBLIC_MAP_TILES_URL ?? '',
  MAP_TILES_CREDIT: process.env.EXPO_PUBLIC_MAP_TILES_CREDIT ?? '',
  MapSearchPage: process.env.EXPO_PUBLIC_MapSearchPage ?? '',
  GOOGLE_MAPS_KEY: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY ?? '',
  ANALYTICS_URL: process.env.EXPO_PUBLIC_ANALYTICS_URL ?? '',
  ANALYTICS_TOKEN: process.env.EXPO_PUBLIC_ANALYTICS_TOKEN ?? '',
}
