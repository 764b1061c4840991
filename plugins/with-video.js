const { withDangerousMod, withMainApplication } = require('expo/config-plugins')
const { readFileSync, writeFileSync } = require('node:fs')
const { dirname, join } = require('node:path')

const change = (file, turn) => {
  const source = readFileSync(file, 'utf8')
  const changed = turn(source)
  if (changed !== source) writeFileSync(file, changed)
}

const unions = /(oldValue|newValue):\s*\|\s*\{[^}]*\}\s*\| boolean;/g

/**
 * React Native's code generation refuses two types of the video library, and on an iPhone it leaves out the views that
 * the library doesn't name.
 */
const mendLibrary = projectRoot => {
  const library = dirname(require.resolve('opentok-react-native', { paths: [projectRoot] }))
  change(join(library, 'src/NativeOpentok.ts'), source => source.replace(unions, '$1: unknown;'))
  change(join(library, 'package.json'), source => {
    const described = JSON.parse(source)
    described.codegenConfig.ios = {
      componentProvider: {
        OTRNPublisher: 'OTRNPublisherComponentView',
        OTRNSubscriber: 'OTRNSubscriberComponentView',
      },
    }
    return `${JSON.stringify(described, null, 2)}\n`
  })
}

const withMendedLibrary = (config, platform) =>
  withDangerousMod(config, [
    platform,
    changed => {
      mendLibrary(changed.modRequest.projectRoot)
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
