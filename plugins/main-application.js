const { withMainApplication } = require('expo/config-plugins')

/** Adds lines to what Android starts first, behind the one that is named. */
exports.withLinesAfter = (config, line, added) =>
  withMainApplication(config, changed => {
    const { modResults } = changed
    if (modResults.contents.includes(added)) return changed
    if (!modResults.contents.includes(line)) throw new Error(`MainApplication.kt has no "${line.trim()}"`)
    modResults.contents = modResults.contents.replace(line, line + added)
    return changed
  })
