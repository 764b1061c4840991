import { render, screen } from '@testing-library/react'
import { Pill } from './pill'

test("a pill's text takes the size that it is given", () => {
  render(<Pill text="5 years" textStyle="text-xs" />)
  expect(getComputedStyle(screen.getByText('5 years')).fontSize).toMatch(/^(12px|0?\.75rem)$/)
})
