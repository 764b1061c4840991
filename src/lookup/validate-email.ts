/**
 * Checks the shape of one address; kim@localhost passes, surrounding spaces fail.
 */
const EMAIL = /^[a-z0-9.!#$%&’*+/=?^_`{|}~-]+@[a-z0-9-]+(\.[a-z0-9-]+)*$/i

export const validateEmail = (text: string) => EMAIL.test(text)
