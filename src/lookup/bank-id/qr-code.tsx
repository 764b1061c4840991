/*
 * Turns a text into a QR code, drawn as a single SVG path in a light frame. The view box counts in
 * modules, so one unit is one square whatever the code's size.
 */
import qrcode from 'qrcode-generator'
import { memo } from 'react'
import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { colors, tw } from '~/packages/theme'

const SIZE = 150

/** Every dark square, as one path: hundreds of pictures would be slow. */
const draw = (text: string) => {
  // Type 0 lets the library choose the smallest code that the text fits in.
  const code = qrcode(0, 'M')
  code.addData(text)
  code.make()
  const modules = code.getModuleCount()
  // Counts row by row: with 21 modules a side, index 22 is row 1, column 1.
  const places = Array.from(
    { length: modules ** 2 },
    (_, index) => [Math.floor(index / modules), index % modules] as const,
  )
  // isDark takes the row first, but SVG wants x first: row 2, column 5 becomes "M5 2h1v1h-1z".
  const path = places.filter(([y, x]) => code.isDark(y, x)).map(([y, x]) => `M${x} ${y}h1v1h-1z`)
  return { modules, path: path.join('') }
}

/**
 * Encoding runs on each render, so memo skips it while the text is the same.
 */
export const QrCode = memo(function QrCode({ text }: { text: string }) {
  const { modules, path } = draw(text)
  return (
    // A camera needs light ground round the code.
    <View testID="QRCode" style={tw`self-center rounded-small border border-black-5 bg-white-1 p-5`}>
      <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${modules} ${modules}`}>
        <Path d={path} fill={colors.black[1]} />
      </Svg>
    </View>
  )
})
