module.exports = api => {
  const isOurRelease = api.caller(caller => caller?.isDev === false && !caller.isNodeModule)
  return { presets: ['babel-preset-expo'], plugins: isOurRelease ? ['./scripts/direct-imports'] : [] }
}
