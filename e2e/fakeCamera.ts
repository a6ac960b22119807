import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Page } from '@playwright/test'
import { encodeQR } from 'qr'
import type { Person } from '../sandbox/people'
import { drawPortrait, type Look } from '../sandbox/portrait'
import { cacheFolder } from '../scripts/cacheFolder'

const WIDTH = 640
const HEIGHT = 480

/** Creates a video that shows a QR code, in the format that Chromium's fake camera plays. */
function qrVideo(text: string) {
  const rows = encodeQR(text, 'raw', { border: 4 })
  const dot = Math.floor((HEIGHT * 0.8) / rows.length)
  const left = (WIDTH - dot * rows.length) / 2
  const top = (HEIGHT - dot * rows.length) / 2
  const light = Buffer.alloc(WIDTH * HEIGHT, 120)
  for (let y = 0; y < HEIGHT; y++)
    for (let x = 0; x < WIDTH; x++) {
      const isDark = rows[Math.floor((y - top) / dot)]?.[Math.floor((x - left) / dot)]
      if (isDark !== undefined) light[y * WIDTH + x] = isDark ? 16 : 235
    }
  const noColour = Buffer.alloc((WIDTH * HEIGHT) / 2, 128)
  const frame = Buffer.concat([Buffer.from('FRAME\n'), light, noColour])
  const header = `YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\n`
  return Buffer.concat([Buffer.from(header), frame, frame])
}

/** Options for `road.use` at the top of a file: a browser whose camera shows a QR code. */
export function cameraShowing(text: string) {
  const file = join(cacheFolder('camera'), 'film.y4m')
  writeFileSync(file, qrVideo(text))
  const args = [
    '--use-fake-ui-for-media-stream',
    '--use-fake-device-for-media-stream',
    `--use-file-for-fake-video-capture=${file}`,
  ]
  return { launchOptions: { executablePath: process.env.CHROMIUM, args } }
}

/**
 * Makes the page's camera show a picture, such as a card from `drawDocument`. The first call replaces the
 * browser's camera, and further calls change the picture while the camera is open.
 */
export async function showPictureToCamera(page: Page, picture: string) {
  const address = `data:image/svg+xml;base64,${Buffer.from(picture).toString('base64')}`
  await page.evaluate(async (address) => {
    const view = globalThis as { filmed?: HTMLCanvasElement }
    const canvas = (view.filmed ??= Object.assign(document.createElement('canvas'), {
      width: 1280,
      height: 960,
    }))
    navigator.mediaDevices.getUserMedia = async () => canvas.captureStream(10)
    const image = new Image()
    image.src = address
    await image.decode()
    const scale = Math.min(canvas.width / image.width, canvas.height / image.height)
    const [width, height] = [image.width * scale, image.height * scale]
    const context = canvas.getContext('2d')!
    const paint = () => {
      context.fillStyle = '#5b6470'
      context.fillRect(0, 0, canvas.width, canvas.height)
      context.drawImage(
        image,
        (canvas.width - width) / 2,
        (canvas.height - height) / 2,
        width,
        height,
      )
    }
    clearInterval(Number(canvas.dataset.timer))
    paint()
    // Drawn again all the time, since a canvas stream only gets a frame when the canvas changes.
    canvas.dataset.timer = String(setInterval(paint, 100))
  }, address)
}

/** Makes the page's camera show a person, who may turn the head, close the eyes or smile. */
export const showPersonToCamera = (page: Page, { looks }: Person, look?: Look) =>
  showPictureToCamera(
    page,
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-60 -30 320 270" width="1280" height="1080">
<path d="M-60-30h320v270H-60z" fill="#dfe7ef"/>${drawPortrait(looks, look)}</svg>`,
  )
