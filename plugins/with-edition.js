/**
 * Writes the environment of an edition into the generated native projects: as exports in
 * `.xcode.env`, as a line of the Podfile and in the command with which Gradle starts Node. Each
 * step first removes the lines it wrote before, so a run with other values replaces them.
 */
const { withAppBuildGradle, withDangerousMod, withPodfile } = require('expo/config-plugins')
const { readFileSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')

const withXcode = (config, environment) =>
  withDangerousMod(config, [
    'ios',
    changed => {
      const file = join(changed.modRequest.platformProjectRoot, '.xcode.env')
      const names = Object.keys(environment)
      const others = readFileSync(file, 'utf8')
        .trimEnd()
        .split('\n')
        .filter(line => !names.some(name => line.startsWith(`export ${name}=`)))
      const own = names.map(name => `export ${name}=${environment[name]}`)
      writeFileSync(file, [...others, ...own, ''].join('\n'))
      return changed
    },
  ])

const withPods = (config, environment) =>
  withPodfile(config, changed => {
    // Goes to the very top, so that the variable is set before the rest of the Podfile is
    // evaluated.
    const line = `ENV['EXPO_PUBLIC_FIREBASE'] = '${environment.EXPO_PUBLIC_FIREBASE}'\n`
    const others = changed.modResults.contents.replace(/^ENV\['EXPO_PUBLIC_FIREBASE'\] = .*\n/m, '')
    changed.modResults.contents = line + others
    return changed
  })

const withGradle = (config, environment) =>
  withAppBuildGradle(config, changed => {
    const { modResults } = changed
    const others = modResults.contents.replace(/^ {4}nodeExecutableAndArgs = \["env".*\n/m, '')
    if (!others.includes('react {\n')) throw new Error('with-edition: build.gradle has no "react {"')
    // For { A: '1' } this gives ["env","A=1","node"], which Gradle reads as a list. The pattern
    // above recognises an earlier line by its leading "env".
    const words = ['env', ...Object.entries(environment).map(pair => pair.join('=')), 'node']
    const line = `    nodeExecutableAndArgs = ${JSON.stringify(words)}\n`
    modResults.contents = others.replace('react {\n', `react {\n${line}`)
    return changed
  })

/** Xcode and Gradle bundle the application later, in a shell that doesn't know what the project was made for. */
module.exports = (config, environment) => withGradle(withPods(withXcode(config, environment), environment), environment)
