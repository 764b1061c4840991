const { withDangerousMod } = require('expo/config-plugins')
const { withLinesAfter } = require('./main-application')
const { mendVideoLibrary } = require('./video-library')

const withMendedLibrary = (config, platform) =>
  withDangerousMod(config, [
    platform,
    changed => {
      mendVideoLibrary(changed.modRequest.projectRoot)
      return changed
    },
  ])

/** Android links the library's session by itself, but not its views. */
const views = ['OTRNPublisherPackage', 'OTRNSubscriberPackage']
  .map(name => `          add(com.opentokreactnative.${name}())\n`)
  .join('')
const withViews = config => withLinesAfter(config, 'PackageList(this).packages.apply {\n', views)

/** What the video calls need in the phones' projects. */
module.exports = config => withViews(withMendedLibrary(withMendedLibrary(config, 'ios'), 'android'))
