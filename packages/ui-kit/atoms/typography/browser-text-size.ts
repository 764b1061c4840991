import type { TextStyle } from 'react-native'

/** A phone enlarges texts itself. */
export const browserTextSize = <Style extends TextStyle>(style: Style | undefined, _max: number) => style
