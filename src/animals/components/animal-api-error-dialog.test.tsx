import { render, screen } from '@testing-library/react'
import { AnimalApiErrorDialog } from './animal-api-error-dialog'

const offline = { status: 'FETCH_ERROR', error: 'TypeError: Network request failed' }

test.each([
  ['a refusal without words of its own is told', { status: 422, data: { errorCode: 'NO_RIGHTS' } }, 1],
  ['a lost network has a dialog already', offline, 0],
  ['so has a failing service', { status: 500, data: null }, 0],
])('%s', (_name, error, alerts) => {
  document.body.replaceChildren()
  render(<AnimalApiErrorDialog error={error} />)
  expect(screen.queryAllByRole('alertdialog', { hidden: true })).toHaveLength(alerts)
})
