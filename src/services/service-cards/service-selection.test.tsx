import { cleanup, fireEvent, screen } from '@testing-library/react'
import type { ComponentProps } from 'react'
import type { Appointment } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { fakeService } from '~/packages/service-access/fixtures'
import { aPrice, aService, bella, createServicesStore, knownPets } from '../services-fixture'
import type { LowestPrice } from '../service'
import { ServiceSelection } from './service-selection'

beforeAll(() => i18n.changeLanguage('en_GB'))

const vet = aService()
const behaviourist = aService({
  id: 3,
  key: 'behavior_counseling',
  proactive_title: '',
  name: 'Behaviourist',
  order: 2,
})

const openSelection = async (props: Partial<ComponentProps<typeof ServiceSelection>> = {}, price = aPrice()) => {
  fakeService({ ...knownPets, 'GET /api/v2/payments/price/lowest': price })
  const onServiceSelected = jest.fn()
  const Home = () => (
    <ServiceSelection
      animal={bella}
      services={[vet, behaviourist]}
      hasAnimals
      onServiceSelected={onServiceSelected}
      {...props}
    />
  )
  openScreens(
    [{ name: 'TabNavigator', component: Home }, ...plainScreens('AnimalTypesScreen')],
    ['TabNavigator'],
    await createServicesStore(),
  )
  return onServiceSelected
}

test('what is booked already can not be chosen again, all else can', async () => {
  const upcomingAppointments = [{ service: { key: 'veterinary' } }] as Appointment[]
  const onServiceSelected = await openSelection({ animal: { ...bella, upcomingAppointments } })
  expect(screen.getAllByTestId('ServiceCardTitle').map(title => title.textContent)).toEqual(['Behaviourist'])
  fireEvent.click(screen.getByTestId('ServiceCardContent-behavior_counseling'))
  expect(onServiceSelected).toHaveBeenCalledWith(behaviourist)

  cleanup()
  await openSelection({ animal: { ...bella, upcomingAppointments }, services: [vet] })
  expect(screen.queryByTestId('ServiceCardListContainer')).toBeNull() // its margins would leave a hole
})

const discounts = [{ type: 'insurance', description: 'Grelland', discountAmount: 24 }]

test.each<[string, Partial<LowestPrice>, string]>([
  ['a whole amount', { amount: 250 }, 'From£250'],
  ['a broken amount', { amount: 99.5 }, 'From£99.50'],
  ['nothing, since somebody else pays', { amount: 0, discounts }, 'Covered£0'],
  ['nothing', { amount: 0 }, 'From£0'],
  ['an unknown amount', { amount: undefined }, ''],
])('a card names %s', async (_name, price, text) => {
  await openSelection({ services: [vet] }, aPrice(price))
  expect((await screen.findByTestId('PriceSection')).textContent).toBe(text)
})

test('an owner without pets sees what there is, and is invited to add one', async () => {
  await openSelection({ hasAnimals: false })
  expect(screen.getAllByTestId('ServiceCardTitle').map(title => title.textContent)).toEqual([
    'Veterinarian',
    'Behaviourist',
  ])
  fireEvent.click(screen.getByTestId('ServiceCardListDisabledPressable'))
  fireEvent.click(screen.getByTestId('AddAPetToGetStartedDialogPrimaryButton'))
  expect(openRoutes()).toEqual(['TabNavigator', 'AnimalTypesScreen'])
})
