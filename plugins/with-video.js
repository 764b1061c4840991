const { withDangerousMod, withMainApplication } = require('expo/config-plugins')
const { mendVideoLibrary } = require('./video-library')

const withMendedLibrary = (config, platform) =>
  withDangerousMod(config, [
    platform,
    changed => {
      mendVideoLibrary(changed.modRequest.projectRoot)
      return changed
    },
  ])

const linked = 'PackageList(this).packages.apply {\n'
const views = ['OTRNPublisherPackage', 'OTRNSubscriberPackage']
  .map(name => `          add(com.opentokreactnative.${name}())\n`)
  .join('')

/** Android links the library's session by itself, but not its views. */
const withViews = config =>
  withMainApplication(config, changed => {
    const { modResults } = changed
    if (modResults.contents.includes(views)) return changed
    if (!modResults.contents.includes(linked)) throw new Error(`MainApplication.kt has no "${linked.trim()}"`)
    modResults.contents = modResults.contents.replace(linked, linked + views)
    return changed
  })

/** What the video calls need in the phones' projects. */
module.exports = config => withViews(withMendedLibrary(withMendedLibrary(config, 'ios'), 'android'))
