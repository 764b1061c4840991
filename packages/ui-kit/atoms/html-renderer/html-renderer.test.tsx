import { fireEvent, render, screen } from '@testing-library/react'
import { escapeHtml } from './escape-html'
import { HTMLRenderer } from './html-renderer'

test('words, lists and links are drawn; scripts, forms and what the caller ignores are not', () => {
  const openLink = jest.fn()
  const { container } = render(
    <HTMLRenderer
      onLinkPress={openLink}
      ignoredDomTags={['code']}
      HTML={`<h2>Treatment</h2>
        <p>Rest,
          <b>no</b> stairs.<br> <a href="https://quilmar.example/help">More</a></p>
        <ol start="3"><li>Water</li></ol>
        <script>steal()</script><form>Password <input></form><code>42</code>
        <a href="java&#10;script:steal()">Free food</a> <a href=" JavaScript:steal()">Free toys</a>`}
    />,
  )
  expect(container.textContent).toBe('TreatmentRest, no stairs.\nMore3.WaterFree food Free toys')
  expect(screen.getAllByRole('link').map(link => link.textContent)).toEqual(['More'])

  fireEvent.keyDown(screen.getByText('More'), { key: 'Enter' })
  expect(openLink).toHaveBeenCalledWith('https://quilmar.example/help')
})

test('a value that was escaped shows as it was typed', () => {
  const name = `<b>Milo</b> & "O'Neill" <script>steal()</script>`
  const { container } = render(<HTMLRenderer HTML={`<p>${escapeHtml(name)}</p>`} />)
  expect(container.textContent).toBe(name)
})
