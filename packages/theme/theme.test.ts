import { flavours } from './flavour'
import { tw } from './theme'

test('classes follow the palette, sizes, fonts and corners of the edition', () => {
  expect(tw`bg-black-4 text-typography-h1 text-h1 font-semi-bold rounded-btn`).toMatchObject({
    backgroundColor: 'rgba(17, 15, 14, 0.12)',
    color: '#0061FF',
    fontSize: 48,
    lineHeight: 52,
    fontFamily: 'Obviously-NarwSemi',
    borderRadius: 12,
  })
})

test('both of Quilmar’s own editions look alike, the others have a face of their own', () => {
  expect(flavours.quilmarSE).toBe(flavours.quilmar)
  expect(new Set(Object.values(flavours)).size).toBe(4)
})
