import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { encodeQR } from 'qr'
import { cacheFolder } from '../scripts/cacheFolder'

const WIDTH = 640
const HEIGHT = 480

/** A film of one picture in which somebody holds a QR code up. */
function film(text: string) {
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

/** For `road.use` at the top of a file: a browser whose camera sees a QR code. */
export function cameraBefore(text: string) {
  const file = join(cacheFolder('camera'), 'film.y4m')
  writeFileSync(file, film(text))
  const args = [
    '--use-fake-ui-for-media-stream',
    '--use-fake-device-for-media-stream',
    `--use-file-for-fake-video-capture=${file}`,
  ]
  return { launchOptions: { executablePath: process.env.CHROMIUM, args } }
}
