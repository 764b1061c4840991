/*
 * Checks the headers of a lookup on both phone systems, with `fetch` replaced so that nothing
 * leaves the test.
 */
import { Platform } from 'react-native'
import { PlacesModule } from '.'

test.each([
  ['ios', { 'X-Ios-Bundle-Identifier': 'com.example.quilmar' }],
  ['android', { 'X-Android-Package': 'com.example.quilmar', 'X-Android-Cert': 'AB12' }],
] as const)('a request of %s names the application that the key is restricted to', async (os, name) => {
  // The system is read at each request, so replacing it after the import is enough.
  jest.replaceProperty(Platform, 'OS', os as never)
  // An empty object passes as an answer without suggestions.
  const request = jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({}))
  PlacesModule.initializePlaces('key', 'AB12')
  await new Promise((resolve, reject) => PlacesModule.fetchAutocompleteSuggestions('Main St', ['CA'], resolve, reject))
  expect(request.mock.lastCall?.[1]?.headers).toMatchObject({ 'X-Goog-Api-Key': 'key', ...name })
})
