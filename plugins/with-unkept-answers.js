const { withAppDelegate } = require('expo/config-plugins')
const { atLaunch } = require('./app-delegate')

const setting = `    // An iPhone keeps answers on its disk whatever a request says of it. This session writes nothing there.
    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider { URLSessionConfiguration.ephemeral }
`

/** What the service answers tells of an owner, and the next one may hold the same iPhone. */
module.exports = config =>
  withAppDelegate(config, changed => {
    const { modResults } = changed
    if (!modResults.contents.includes(setting)) modResults.contents = atLaunch(modResults.contents, setting)
    return changed
  })
