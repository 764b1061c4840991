const { configure } = require('@testing-library/react')

configure({
  // What a screen loads when it is first drawn is translated only then, which takes a slow machine a while.
  asyncUtilTimeout: process.env.CI ? 120_000 : 15_000,
  // A failed expectation says what it missed; the whole page behind it, hundreds of lines, would hide that.
  getElementError: message => new Error(message),
})
