import type { TextStyle } from 'react-native'

const USUAL_TEXT_SIZE = 16

const chosenTextSize = parseFloat(getComputedStyle(document.documentElement).fontSize) / USUAL_TEXT_SIZE || 1

/** React Native Web writes sizes in pixels, which don't follow the text size that is set in the browser. */
export const browserTextSize = <Style extends TextStyle>(style: Style | undefined, max: number) => {
  const factor = Math.min(chosenTextSize, max)
  if (factor === 1 || !style?.fontSize) return style
  return { ...style, fontSize: style.fontSize * factor, lineHeight: style.lineHeight && style.lineHeight * factor }
}
