import parsePhoneNumber from 'libphonenumber-js/min'

// An entry point of its own, not in the package's index: the numbering plans of the world weigh 180 kB, which only the
// screens that show or ask for a phone number load.

/** The number in its international form, or the text as it is when it is no number. */
export const formatIntlPhoneNumber = (text: string) => {
  const number = parsePhoneNumber(text)
  return number?.isValid() ? number.formatInternational() : text
}
