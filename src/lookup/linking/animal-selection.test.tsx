import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { goBack, navigate } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createMockAnimal, createServiceStore, fakeService, mockUser } from '~/packages/service-access/fixtures'
import { partnerLookupReducers } from '../animal-validation-slice'
import { AnimalSelection } from './animal-selection'

const unknown = { type: 'dog', breed: '', birthDate: '', gender: '', neutered: null, policyNumber: '' }
const policies = [1, 2].map(id => ({ ...unknown, id, uid: `${id}`, name: `Bella ${id}` }))

test('who looks at another screen while a policy is linked is led on when they return', async () => {
  await i18n.changeLanguage('en_GB')
  let link = () => {}
  const isLinked = new Promise<void>(resolve => (link = resolve))
  fakeService({
    'GET /api/v2/user': { data: mockUser.USER },
    'GET /api/v2/animals/7': { data: createMockAnimal({ id: 7 }) },
    'GET /api/v2/animals': { data: [] },
    'POST /api/v2/partners/policy/2/bind': isLinked,
  })
  openScreens(
    [
      { name: 'AnimalSelection', component: AnimalSelection },
      ...plainScreens('SuccessfullyLinked', 'EditAccountScreen'),
    ],
    [{ name: 'AnimalSelection', params: { animalId: 7, partnerId: 3, animals: policies } }],
    createServiceStore(partnerLookupReducers),
  )
  fireEvent.click(await screen.findByText('Bella 2'))
  act(() => navigate('EditAccountScreen'))
  link()
  await act(() => new Promise(resolve => setTimeout(resolve, 100))) // until the pets were loaded anew
  expect(openRoutes()).toEqual(['AnimalSelection', 'EditAccountScreen'])
  act(goBack)
  await waitFor(() => expect(openRoutes()).toEqual(['AnimalSelection', 'SuccessfullyLinked']))
})
