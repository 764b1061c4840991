import { act, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { goBack, navigate } from '~/packages/navigation'
import { openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { fakeService, mockUser } from '~/packages/service-access/fixtures'
import type { ServicePrice } from '~/src/services'
import { aSlot, aSlotPrice, createBookingStore } from '../booking-fixture'
import { SlotList } from './slot-list'

const mockDrawn = jest.fn()
jest.mock('./slot-price', () => ({
  SlotPrice: ({ slotPrice }: { slotPrice?: ServicePrice }) => mockDrawn(slotPrice?.amount) as undefined,
}))

const slots = [1, 2, 3].map(id => aSlot({ id: `${id}`, slotSpecification: { id, duration: 15 } }))

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

test('a price that arrives redraws its own row alone, and none is asked for while another screen is open', async () => {
  jest.spyOn(Animation.prototype, 'cancel').mockImplementation() // which this DOM reports as an error
  const answers: ((price: unknown) => void)[] = []
  fakeService({
    'GET /api/v2/user': { data: mockUser },
    'GET /api/v2/payments/price': () => new Promise(answer => answers.push(answer)),
  })
  const List = () => <SlotList slots={slots} isFetching={false} onSlotSelected={() => {}} footer={<></>} />
  openScreens(
    [{ name: 'SelectSlot', component: List }, ...plainScreens('BookingDetails')],
    ['SelectSlot'],
    await createBookingStore(),
  )
  await screen.findByTestId('SlotListItem-2')
  const answer = async (amount: number) => {
    await waitFor(() => expect(answers).toHaveLength(amount))
    mockDrawn.mockClear()
    await act(() => Promise.resolve(answers[amount - 1]!(aSlotPrice({ amount }))))
    await waitFor(() => expect(mockDrawn.mock.calls).toEqual([[amount]]))
  }
  await answer(1)

  await waitFor(() => expect(answers).toHaveLength(2))
  act(() => navigate('BookingDetails'))
  await answer(2)
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(answers).toHaveLength(2)
  act(() => goBack())
  await answer(3)
})
