/*
 * Checks the prescription card together with the classic layout inside it: waiting for the
 * picture, falling back to the icon, and opening the link. Network, image size and window are
 * replaced by spies, so each test decides what they answer.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { Image } from 'react-native'
import { ContentCardPrescription } from './content-card-prescription'

const card = {
  id: '7',
  title: 'Your prescription is ready',
  domain: 'Visit pharmacy',
  icon: 'PrescriptionPillIcon',
  twBackgroundColor: 'bg-attention-solid',
}

const answerWith = (answer: Promise<Response>) => jest.spyOn(globalThis, 'fetch').mockReturnValue(answer)

test('a card waits for its picture, and shows it in its own shape', async () => {
  // Holds the promise's resolve function, so the test can look at the card while the picture is
  // still on its way.
  let arrive = (_answer: Response) => {}
  answerWith(new Promise(resolve => (arrive = resolve)))
  // Answers both ways of calling getSize, with a callback or with a promise.
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_uri: string, succeed?: (...size: number[]) => void) =>
      succeed ? succeed(200, 100) : Promise.resolve({ width: 200, height: 100 })) as never)
  const image = 'https://pictures.example/pills.png'
  render(<ContentCardPrescription card={{ ...card, image, extras: { 'card-override': 'full' } }} />)
  expect(screen.queryByText(card.title)).toBeNull()

  arrive(new Response('pixels'))
  await screen.findByText(card.title)
  const picture = screen.getByTestId('content-card-classic-7').firstElementChild as HTMLElement
  // 200 by 100 gives a ratio of 2. The pattern accepts "2" as well as "2 / 1".
  expect(picture.style.aspectRatio).toMatch(/^2/)
})

test('a card whose picture is lost shows its icon and all words', async () => {
  answerWith(Promise.reject(new TypeError('Failed to fetch')))
  render(<ContentCardPrescription card={{ ...card, image: 'https://pictures.example/pills.png' }} />)
  await screen.findByText('Visit pharmacy')
  expect(screen.getByTestId('content-card-classic-7').querySelector('svg')).not.toBeNull()
})

test('a press opens the link outside; a card without one is no button', () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null)
  const { rerender } = render(<ContentCardPrescription card={{ ...card, url: 'https://pharmacy.com/order' }} />)
  // This card has no image, so it must be there without waiting: getByRole doesn't retry.
  fireEvent.click(screen.getByRole('button'))
  expect(open).toHaveBeenCalledWith('https://pharmacy.com/order', '_blank', 'noopener')

  // Without a url the card gets no onPress, and so no button role.
  rerender(<ContentCardPrescription card={card} />)
  expect(screen.queryByRole('button')).toBeNull()
})
