import { AccessibilityInfo } from 'react-native'

let isReduced = false
const setReduced = (value: boolean) => void (isReduced = value)
void AccessibilityInfo.isReduceMotionEnabled().then(setReduced)
AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced)

/** True for people who asked their phone to avoid motion: things then jump to their place. */
export const isMotionReduced = () => isReduced
