const { configure } = require('@testing-library/react')

/** Its line is that of the test, not this one. */
const missing = message => {
  const error = Object.assign(new Error(message), { name: 'TestingLibraryElementError' })
  Error.captureStackTrace(error, missing)
  return error
}

configure({
  // What a screen loads when it is first drawn is translated only then, which takes a slow machine a while.
  asyncUtilTimeout: process.env.CI ? 120_000 : 15_000,
  // A failed expectation says what it missed; the whole page behind it, hundreds of lines, would hide that.
  getElementError: missing,
})
