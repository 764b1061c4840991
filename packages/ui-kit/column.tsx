import { useWindowDimensions, View, type ViewProps } from 'react-native'
import { tw } from '~/packages/theme'

const WIDEST = 480

/** The same for what scrolls: `contentContainerStyle={tw`${COLUMN} px-6`}` leaves the scroll view itself as wide as the window. */
export const COLUMN = `w-full max-w-[${WIDEST}px] self-center`

/** Content and buttons stand in it, so that they are within reach in a wide window too. Grounds and pictures don't. */
export const Column = ({ style, ...props }: ViewProps) => <View {...props} style={[tw`${COLUMN}`, style]} />

/** How wide the column is, side margins included. Cards, charts and pages are sized by it, not by the window. */
export const useColumnWidth = () => Math.min(useWindowDimensions().width, WIDEST)

/**
 * How far the column stands from either edge of the window. What reaches the edges out of it, such as a ground or a row of
 * cards, has this as a negative margin, and a row the same as a padding.
 */
export const useColumnMargin = () => (useWindowDimensions().width - useColumnWidth()) / 2
