import type { PlacedPoint } from './lay-out-graph'

type Place = Pick<PlacedPoint, 'x' | 'y'>

/** The index of the point under the finger. Weighings of one day stand above each other: there its height decides. */
export const nearestPoint = (finger: Place, points: Place[]) => {
  const across = points.map(({ x }) => Math.abs(x - finger.x))
  const leastAcross = Math.min(...across)
  const up = points.map(({ y }, index) => (across[index] === leastAcross ? Math.abs(y - finger.y) : Infinity))
  return up.indexOf(Math.min(...up))
}
