import { validateEmail } from './validate-email'

/** For a text that must be given: blanks round it don't count, and blanks alone are no answer. */
export const isAnswer =
  (matches: (text: string) => boolean = () => true) =>
  (typed: string) => {
    const text = typed.trim()
    return text !== '' && matches(text)
  }

export const isText = isAnswer()
export const isEmail = isAnswer(validateEmail)
