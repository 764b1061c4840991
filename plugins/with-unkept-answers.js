const { withAppDelegate } = require('expo/config-plugins')
const { atLaunch } = require('./app-delegate')

const setting = `    // An iPhone keeps answers on its disk whatever a request says of it. This session writes nothing there.
    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider { URLSessionConfiguration.ephemeral }
    // Pictures are kept in memory alone.
    URLCache.shared = URLCache(memoryCapacity: 64 * 1024 * 1024, diskCapacity: 0)
`

/** What the service answers tells of an owner, and the next one may hold the same iPhone. */
module.exports = config =>
  withAppDelegate(config, changed => {
    const { modResults } = changed
    if (!modResults.contents.includes(setting)) modResults.contents = atLaunch(modResults.contents, setting)
    return changed
  })
