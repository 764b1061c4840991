// Runs the phones' forms of the application. Only what is written in Swift, Kotlin or C++ has a double here.
const { dirname } = require('node:path')
const { testTimeout, ...web } = require('../jest.config')
const [[files, [translator, options]]] = Object.entries(web.transform)

const runOn = platform => ({
  ...web,
  displayName: platform,
  rootDir: dirname(__dirname),
  preset: `jest-expo/${platform}`,
  testEnvironment: 'node',
  testMatch: ['<rootDir>/phones/*.phone.tsx'],
  setupFiles: ['<rootDir>/phones/native-doubles.js'],
  setupFilesAfterEnv: [],
  snapshotResolver: undefined, // there are none, and it would be translated by what it translates
  moduleNameMapper: { ...web.moduleNameMapper, '^~/(.*)$': '<rootDir>/$1' },
  transform: {
    [files.replace('[jt]', 'm?[jt]')]: [translator, { ...options, caller: { ...options.caller, platform } }],
  },
  // Firebase and its friends are published as modern modules.
  transformIgnorePatterns: [],
})

module.exports = { projects: ['ios', 'android'].map(runOn), testTimeout }
