/** A point on a circle. 0 degrees is at the top, and the angle grows clockwise. */
export const polarToCartesian = (centerX: number, centerY: number, radius: number, angleInDegrees: number) => {
  const angle = ((angleInDegrees - 90) * Math.PI) / 180
  return { x: centerX + radius * Math.cos(angle), y: centerY + radius * Math.sin(angle) }
}

/** The path of a circle's sector, for an SVG. */
export const describeArc = (x: number, y: number, radius: number, startAngle: number, endAngle: number) => {
  const from = polarToCartesian(x, y, radius, endAngle)
  const to = polarToCartesian(x, y, radius, startAngle)
  const isLarge = endAngle - startAngle <= 180 ? '0' : '1'
  const arc = ['A', radius, radius, 0, isLarge, 0, to.x, to.y]
  return ['M', from.x, from.y, ...arc, 'L', x, y, 'L', from.x, from.y].join(' ')
}
