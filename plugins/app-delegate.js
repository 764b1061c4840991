const insertAfter = (source, line, added) => {
  if (!source.includes(line)) throw new Error(`AppDelegate.swift has no "${line}"`)
  return source.replace(line, `${line}${added}`)
}

/** Adds lines that run before anything else does when an iPhone starts the application. */
const atLaunch = (source, added) =>
  insertAfter(source, 'launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil\n  ) -> Bool {\n', added)

module.exports = { atLaunch, insertAfter }
