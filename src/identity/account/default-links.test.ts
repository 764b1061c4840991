import { getDefaultLinks } from './default-links'

test.each([
  [840, 'en_US', /^https:\/\/www\.\S+\/us\/app\/privacy$/, /\/us\/app\/support$/],
  [208, 'da_DK', /\/dk\/app\/privacy$/, /\/dk\/app\/support$/],
  [752, 'sv_SE', /\/sv\/apps\/privacy$/, /\/sv\/apps\/support$/],
  [undefined, 'en_GB', /\/sv\/apps\/privacy$/, /\/sv\/apps\/support$/],
  [124, 'fr_CA', /^https:\/\/legal-\S+\/124\/fr-CA\/privacy\.json$/, /^$/],
  [124, '', /^$/, /^$/],
])('owners in market %s who read %s find their documents', (countryId, selectedLanguage, privacyPolicy, support) => {
  const links = getDefaultLinks({ countryId, selectedLanguage })
  expect(links.privacyPolicy).toMatch(privacyPolicy)
  expect(links.support).toMatch(support)
})
