import commonTheme from 'tailwindcss/defaultTheme'

/** The parts of the utility classes' common theme that give a style in React Native. */
const keys = [
  ...['backgroundColor', 'borderColor', 'textColor', 'textDecorationColor', 'outlineColor', 'colors', 'opacity'],
  ...['borderRadius', 'borderWidth', 'outlineOffset', 'outlineWidth', 'zIndex', 'spacing', 'margin', 'padding', 'gap'],
  ...['flex', 'flexBasis', 'flexGrow', 'flexShrink', 'inset', 'screens'],
  ...['height', 'maxHeight', 'maxWidth', 'minHeight', 'minWidth', 'width'],
  ...['fontFamily', 'fontSize', 'letterSpacing', 'lineHeight'],
  ...['brightness', 'contrast', 'grayscale', 'hueRotate', 'invert', 'saturate', 'sepia'],
  ...['rotate', 'scale', 'skew', 'transformOrigin', 'translate'],
] as const

/** What an edition's theme builds on. The whole common theme would make each start longer. */
export const baseTheme = {
  presets: [],
  theme: Object.fromEntries(keys.map(key => [key, commonTheme[key]])),
}
