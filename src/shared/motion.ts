import { AccessibilityInfo } from 'react-native'

let isReduced = false
const setReduced = (value: boolean) => void (isReduced = value)
void AccessibilityInfo.isReduceMotionEnabled().then(setReduced)
AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced)

/** Whether the phone is set to reduce motion. Animations are skipped then. */
export const isMotionReduced = () => isReduced
