/** A number as the service takes it: no sign, no needless zeros, a decimal point. */
export const numericQuestionMatchPattern = (text: string) => /^(0|[1-9]\d*)(\.\d+)?$/.test(text)

/** Many keyboards offer only a comma. */
export const modifyNumericQuestionValue = (text: string) => text.replaceAll(',', '.')
