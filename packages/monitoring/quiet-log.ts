import { allowedText } from './allowed-texts'

/** Holds the device's log to what reports may tell: libraries write whole errors there, and so does the drawing. */
export const quietLog = () => {
  for (const level of ['debug', 'log', 'info', 'warn', 'error'] as const) {
    const write = console[level].bind(console)
    console[level] = (said: unknown) => write(allowedText(said instanceof Error ? said.message : String(said)))
  }
}
