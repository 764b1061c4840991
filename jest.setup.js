const { configure } = require('@testing-library/react')

// What a screen loads when it is first drawn is translated only then, which takes a slow machine a while.
configure({ asyncUtilTimeout: 120_000 })
