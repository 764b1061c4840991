/*
 * Checks which addresses are led to the local service. An address counts by its host alone, not by
 * its query, and 'quilmar.example.com' doesn't end in a reserved name.
 */
import { answeredAddress } from './answered-address'
import { localService } from './local-service'

test.each([
  ['https://www.quilmar.example/sv/butik?a=1#b', `${localService}/web/www.quilmar.example/sv/butik?a=1#b`],
  ['https://quilmar.example', `${localService}/web/quilmar.example`],
  [
    'https://apps.apple.com/app?next=https://quilmar.example/',
    'https://apps.apple.com/app?next=https://quilmar.example/',
  ],
  ['https://quilmar.example.com/', 'https://quilmar.example.com/'],
])('%s opens at %s', (address, opened) => expect(answeredAddress(address)).toBe(opened))
