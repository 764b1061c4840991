import { allowText, type WrittenText } from './allowed-texts'

/** An error in the code's own words: reports tell them wherever it is caught. The words of any other stay hidden. */
export const writtenError = <const Text extends string>(words: WrittenText<Text>) => {
  allowText(words)
  return new Error(words)
}
