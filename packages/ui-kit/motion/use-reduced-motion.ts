/** Whether the system asks for less movement. Then moves become short fades, and what only decorates stands still. */
export { useReducedMotion } from 'react-native-reanimated'
