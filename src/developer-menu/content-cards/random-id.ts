/** For cards and rows that nothing else names. */
export const randomId = () => `${Math.random()}${Date.now()}`
