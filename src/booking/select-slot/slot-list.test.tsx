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

const slots = [1, 2, 3, 4, 5, 6, 7].map(id => aSlot({ id: `${id}`, slotSpecification: { id, duration: 15 } }))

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
  const answerNext = async (amount: number) => {
    await waitFor(() => expect(answers).not.toHaveLength(0))
    mockDrawn.mockClear()
    await act(() => Promise.resolve(answers.shift()!(aSlotPrice({ amount }))))
    await waitFor(() => expect(mockDrawn.mock.calls).toEqual([[amount]]))
  }
  await answerNext(1)

  await waitFor(() => expect(answers).not.toHaveLength(0))
  act(() => navigate('BookingDetails'))
  for (let amount = 2; answers.length > 0; amount++) await answerNext(amount)
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(answers).toEqual([])
  act(() => goBack())
  await answerNext(9)
})
