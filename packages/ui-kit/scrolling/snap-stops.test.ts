import { snapStops } from './snap-stops'

// Cards of 300 with gaps of 20 in a window of 360.
test.each([
  ['no inset: each card at a multiple of its step', [0, 0], [0, 320, 640]],
  ['negative insets: the first and the last card keep to the margins', [-10, -10], [10, 320, 630]],
] as const)('scrolling rests with %s', (_name, insets, stops) => {
  expect(snapStops({ interval: 320, contentLength: 1000, viewLength: 360, insets: [...insets] })).toEqual(stops)
})

test('what fits has one place to rest', () => {
  expect(snapStops({ interval: 320, contentLength: 300, viewLength: 360, insets: [0, 0] })).toEqual([0])
})
