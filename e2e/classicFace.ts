import { expect, type Page } from '@playwright/test'
import { see } from './captures'

const faces = {
  'Turn Your head to the left': { yawAngle: -20 },
  'Turn Your head to the Right': { yawAngle: 20 },
  'Wink Both Eyes': { leftEyeOpenProbability: 0.1, rightEyeOpenProbability: 0.1 },
  'Smile!': { smilingProbability: 0.9 },
  'Raise Your Head': { rollAngle: 20 },
}

/** Follows the instructions of the liveness check, in any order, and starts the video. */
export async function showFace(page: Page) {
  await page.getByRole('button', { name: 'Get Started' }).click()
  const video = page.getByRole('button', { name: 'Start video' })
  const prompt = page.getByRole('heading', { name: new RegExp(Object.keys(faces).join('|')) })
  await expect(async () => {
    if (await video.isVisible()) return
    const asked = await prompt.textContent({ timeout: 500 })
    await see(page, { faces: [faces[asked as keyof typeof faces]] })
    // The check detects movements by comparing poses, so the face returns to the first pose each time.
    await page.waitForTimeout(300)
    await see(page, { faces: [{}] })
    await expect(video).toBeVisible({ timeout: 300 })
  }).toPass()
  await video.click()
}
