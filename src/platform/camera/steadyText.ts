import { repairZone } from './zone'

/** A line counts as read correctly when 2 of the last 20 frames contain it. */
const REMEMBERED = 20
const AGREEING = 2
/** For machine-readable zones with wrong check digits, since some cards may compute them differently. */
const AGREEING_UNCHECKED = 8

/** Splits a text into lines and corrects those of its machine-readable zone. */
function linesOf(text: string) {
  const lines = text.split('\n').filter((line) => line.trim())
  const joined = lines.map((line) => line.replace(/\s/g, '').replaceAll('«', '<<'))
  const at = joined.findIndex((line) => /^.{0,3}[I1][DO0]J[O0]R.{9,}/.test(line))
  const zone =
    at >= 0 && at + 2 < lines.length
      ? repairZone(joined[at]!.replace(/^.*?(?=[I1][DO0]J)/, ''), joined[at + 1]!, joined[at + 2]!)
      : undefined
  if (zone) lines.splice(at, 3, ...zone.lines)
  return { lines, at: zone ? at : -1, isChecked: !!zone?.isChecked }
}

/**
 * Filters recognition errors out of the text of camera frames. It returns only lines that several frames
 * agree on. A machine-readable zone is returned as a whole, once its check digits or many frames confirm it.
 */
export function steadyText() {
  let frames: string[][] = []
  return (text: string) => {
    const { lines, at, isChecked } = linesOf(text)
    frames = [lines, ...frames].slice(0, REMEMBERED)
    const agreeing = (line: string) => frames.filter((lines) => lines.includes(line)).length
    const isZone = (index: number) => at >= 0 && index >= at && index < at + 3
    const isZoneSure = lines
      .slice(at, at + 3)
      .every((line, row) =>
        row < 2 ? isChecked || agreeing(line) >= AGREEING_UNCHECKED : agreeing(line) >= AGREEING,
      )
    return lines
      .filter((line, index) => (isZone(index) ? isZoneSure : agreeing(line) >= AGREEING))
      .join('\n')
  }
}
