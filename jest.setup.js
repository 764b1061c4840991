const { act, configure, getConfig } = require('@testing-library/react')
const { createRoot } = require('react-dom/client')

/** Its line is that of the test, not this one. */
const missing = message => {
  const error = Object.assign(new Error(message), { name: 'TestingLibraryElementError' })
  Error.captureStackTrace(error, missing)
  return error
}

const { asyncWrapper } = getConfig()
let aside

configure({
  // What a screen loads when it is first drawn is translated only then, which takes a slow machine a while.
  asyncUtilTimeout: process.env.CI ? 120_000 : 15_000,
  // A failed expectation says what it missed; the whole page behind it, hundreds of lines, would hide that.
  getElementError: missing,
  // What has just been drawn still does what it did before, until React has run the effects: on a busy machine a test
  // finds and presses it sooner. React runs them before it draws anything else, even nothing.
  asyncWrapper: async wait => {
    const found = await asyncWrapper(wait)
    aside ??= createRoot(document.createElement('div'))
    act(() => aside.render(null))
    return found
  },
})
