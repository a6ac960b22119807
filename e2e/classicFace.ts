import { pause } from '../src/utils/pause'
import { holderOf, type HolderOrPage } from './holder'

const faces = {
  'Turn Your head to the left': { yawAngle: -20 },
  'Turn Your head to the Right': { yawAngle: 20 },
  'Wink Both Eyes': { leftEyeOpenProbability: 0.1, rightEyeOpenProbability: 0.1 },
  'Smile!': { smilingProbability: 0.9 },
  'Raise Your Head': { rollAngle: 20 },
}
const next = new RegExp(`^(${Object.keys(faces).join('|')}|Start video)$`)

/** Follows the instructions of the liveness check, in any order, and starts the video. */
export async function showFace(driver: HolderOrPage) {
  const holder = holderOf(driver)
  await holder.tap('Get Started')
  for (let asked; (asked = await holder.see(next)) !== 'Start video';) {
    await holder.set({ capture: { faces: [faces[asked as keyof typeof faces]] } })
    // The check detects movements by comparing poses, so the face returns to the first pose each time.
    await pause(300)
    await holder.set({ capture: { faces: [{}] } })
    await pause(300)
  }
  await holder.tap('Start video')
}
