import { journalFileName } from './journal-file-name'

test.each([
  [{ animalName: 'Rex', signedAt: '2024-03-05T12:00' }, 'Journal-Rex-2024-03-05.pdf'],
  [{ animalName: '', signedAt: '2024-03-05T12:00' }, 'Journal-2024-03-05.pdf'],
  [{ animalName: 'Rex', signedAt: null }, 'Journal-Rex.pdf'],
  [{}, 'Journal.pdf'],
])('%p is saved as %s', (known, name) => expect(journalFileName(known)).toBe(name))
