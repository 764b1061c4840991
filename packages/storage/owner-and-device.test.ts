/*
 * Checks that forgetting an owner empties the fast store and the owner's lasting keys, but spares
 * the device's.
 */
import { asyncStore, forgetOwnerEntries, storage } from '.'

test('what is kept of an owner goes with them, what is kept of the device stays', async () => {
  storage.set('draft', 'vomits since midnight')
  await asyncStore.setItem('EMAIL_VERIFICATION_REF', 'reference')
  await asyncStore.setItem('persistedSelectedPetFromPetSelector', '3')
  await asyncStore.setItem('persistedSelectedMeasurementUnit', 'metric')
  await forgetOwnerEntries()
  // Compares all of `localStorage`, so a leftover of either store would fail the test.
  expect({ ...localStorage }).toEqual({ 'lasting:persistedSelectedMeasurementUnit': 'metric' })
})

test('nothing is kept for long before it is said whose it is', async () => {
  // @ts-expect-error -- a key that stands in neither list
  expect(await asyncStore.getItem('SOMETHING_NEW')).toBeNull()
})
