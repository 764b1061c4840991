/** "ui.button.type" may wrap after each of its dots. */
export const formatConfigKeyWithBreaks = (key: string) => key.replaceAll('.', '.\u200b')

/** "APP_SHORT_NAME" may wrap after each of its underscores. */
export const formatVariableWithBreaks = (key: string) => key.replaceAll('_', '_\u200b')
