import { Platform } from 'react-native'

const SMALLEST_TARGET = 44

/** Makes a small picture as easy to hit as a button, without taking more room. */
export const touchArea = (size: number) => {
  const missing = Math.max(0, (SMALLEST_TARGET - size) / 2)
  // The browser knows no `hitSlop`.
  return Platform.OS === 'web' ? { style: { padding: missing, margin: -missing } } : { hitSlop: missing }
}
