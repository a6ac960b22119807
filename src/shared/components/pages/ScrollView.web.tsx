// Browsers show the focused field by themselves, and let every press through.
// eslint-disable-next-line no-restricted-imports
export { ScrollView } from 'react-native'
