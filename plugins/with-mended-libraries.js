const { withDangerousMod } = require('expo/config-plugins')
const { readFileSync, renameSync, rmSync, writeFileSync } = require('node:fs')
const { dirname, join } = require('node:path')

const size = `
    | {
        width?: number;
        height?: number;
      }
    | boolean;`

const spec = 'RNOpentokReactNativeSpec'
const specHeader = [`<OpentokReactNative/${spec}.h>`, `<${spec}/${spec}.h>`]
const viewHeaders = ['ComponentDescriptors', 'EventEmitters', 'Props', 'RCTComponentViewHelpers'].map(name => [
  `<OpentokReactNative/${name}.h>`,
  `<react/renderer/components/${spec}/${name}.h>`,
])

const named = '"javaPackageName": "com.opentokreactnative"\n    }'
const views = { OTRNPublisher: 'OTRNPublisherComponentView', OTRNSubscriber: 'OTRNSubscriberComponentView' }

const listeners = 'session.setMuteListener(this);\n        session.'

/** What stands in the libraries' files, each with what has to stand there. */
const mends = {
  // As it is published, it builds for no iPhone, and Android is silent when a call loses its connection.
  'opentok-react-native': {
    // React Native's code generation refuses such types, and leaves out an iPhone's views that have no name.
    'src/NativeOpentok.ts': ['oldValue:', 'newValue:'].map(name => [name + size, `${name} unknown;`]),
    'package.json': [[named, `${named},\n    "ios": ${JSON.stringify({ componentProvider: views })}`]],
    // The project generates the library's code. A second copy, made by the library itself, ends an iPhone's build.
    'OpentokReactNative.podspec': [
      ['if [ -f "node_modules/react-native/scripts/generate-codegen-artifacts.js" ]', 'if false'],
    ],
    'ios/OpentokReactNative.mm': [specHeader],
    'ios/OTRNPublisherComponentView.mm': [specHeader, ...viewHeaders],
    'ios/OTRNSubscriberComponentView.mm': [specHeader, ...viewHeaders],
    // Android tells of a lost connection only whoever listens, and what names no session reaches nobody.
    'android/src/main/java/com/opentokreactnative/OpentokReactNativeModule.java': [
      [`${listeners}setMuteListener(this);`, `${listeners}setReconnectionListener(this);`],
      ...['emitOnSessionReconnecting', 'emitOnSessionReconnected'].map(tell => [
        `${tell}(null)`,
        `${tell}(EventUtils.prepareJSSessionMap(session))`,
      ]),
    ],
  },
  // What it answers to a failure is no text: newer Xcodes refuse that, and the iPhone ends the application over it.
  'react-native-callkeep': {
    'ios/RNCallKeep/RNCallKeep.m': [
      [', e, nil);', ', e.reason, nil);'],
      ['formatAudioInputs: (NSMutableArray *)', 'formatAudioInputs: (NSArray *)'],
    ],
  },
}

const mend = (file, changes) => {
  const installed = readFileSync(file, 'utf8')
  const mended = changes.reduce((text, [found, wanted]) => {
    if (text.includes(wanted)) return text
    if (!text.includes(found)) throw new Error(`${file} has no "${found}"`)
    return text.replaceAll(found, wanted)
  }, installed)
  if (mended === installed) return
  // As a new file: other checkouts may share the installed one.
  writeFileSync(`${file}.mended`, mended)
  renameSync(`${file}.mended`, file)
}

const mendLibraries = projectRoot => {
  for (const [name, files] of Object.entries(mends)) {
    const library = dirname(require.resolve(name, { paths: [projectRoot] }))
    for (const [file, changes] of Object.entries(files)) mend(join(library, file), changes)
    rmSync(join(library, 'ios/build'), { recursive: true, force: true }) // what it has generated itself before
  }
}

const withMends = (config, platform) =>
  withDangerousMod(config, [
    platform,
    changed => {
      mendLibraries(changed.modRequest.projectRoot)
      return changed
    },
  ])

/** Mends the installed libraries of the calls, which both phones' projects build from their sources. */
module.exports = config => withMends(withMends(config, 'ios'), 'android')
