import { act, render, screen } from '@testing-library/react'
import { fetchedLater } from './fetched-later'

test('code that a lost network held up comes once the network is back', async () => {
  const Page = () => <p>The page</p>
  const fetch = jest
    .fn<Promise<typeof Page>, []>()
    .mockRejectedValueOnce(new Error('Loading failed'))
    .mockResolvedValue(Page)
  const Later = fetchedLater(fetch, <p>A moment</p>)
  render(<Later />)
  expect(screen.getByText('A moment')).toBeTruthy()
  expect(await screen.findByText('The page')).toBeTruthy()
})

test('offline a page says so at once, and comes by itself', async () => {
  const network = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  const Page = () => <p>The page</p>
  const fetch = jest
    .fn<Promise<typeof Page>, []>()
    .mockRejectedValueOnce(new Error('Loading failed'))
    .mockResolvedValue(Page)
  const Later = fetchedLater(fetch, <p>A moment</p>, () => <p>Offline</p>)
  render(<Later />)
  expect(await screen.findByText('Offline')).toBeTruthy()
  network.mockRestore()
  act(() => void dispatchEvent(new Event('online')))
  expect(await screen.findByText('The page')).toBeTruthy()
})
