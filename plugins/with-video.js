const { withLinesAfter } = require('./main-application')

const views = ['OTRNPublisherPackage', 'OTRNSubscriberPackage']
  .map(name => `          add(com.opentokreactnative.${name}())\n`)
  .join('')

/** Android links the video library's session by itself, but not its views. */
module.exports = config => withLinesAfter(config, 'PackageList(this).packages.apply {\n', views)
