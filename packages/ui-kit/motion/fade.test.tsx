import { render, screen, waitFor } from '@testing-library/react'
import { Text } from 'react-native'
import { Fade } from './fade'

test('what fades away can still be seen, and is gone in the end', async () => {
  const note = (
    <Fade>
      <Text>Saved</Text>
    </Fade>
  )
  const { rerender } = render(note)
  rerender(<></>)
  await waitFor(() => expect(screen.getByText('Saved').closest('[inert]')).toBeTruthy())
  await waitFor(() => expect(screen.queryByText('Saved')).toBeNull())
})
