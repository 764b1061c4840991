import { render, screen } from '@testing-library/react'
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
