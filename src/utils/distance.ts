import type { Position } from '../platform/location/types'

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** The distance between two places in metres, in a straight line over the ground. */
export function distanceBetween(one: Position, other: Position) {
  const width = radians(other.longitude - one.longitude)
  const height = radians(other.latitude - one.latitude)
  const across = Math.cos(radians(one.latitude)) * Math.cos(radians(other.latitude))
  const half = Math.sin(height / 2) ** 2 + across * Math.sin(width / 2) ** 2
  return 2 * 6_371_000 * Math.asin(Math.sqrt(half))
}
