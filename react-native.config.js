// Only Android pays at tills through us. The iOS app must not even hold the reader's code, for which
// the app store would want a reason.
module.exports = { dependencies: { 'react-native-nfc-manager': { platforms: { ios: null } } } }
