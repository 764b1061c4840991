import { waitFor } from '@testing-library/react'
import { openLink } from './open-link'

const shop = 'https://www.quilmar.example/shop'
/** The local service stands in for the host. */
const openedShop = /\/www\.quilmar\.example\/shop$/

test('a web page lies above the application until the owner closes it', async () => {
  const tab = { closed: false, location: { href: '' } }
  jest.spyOn(window, 'open').mockReturnValue(tab as never)
  const closed = openLink(shop, { source: 'cart' })
  await waitFor(() => expect(tab.location.href).toMatch(openedShop))
  expect(globalThis.developmentRecord?.appAnalytics).toHaveLength(1)

  tab.closed = true
  expect(await closed).toBeUndefined()
  expect(globalThis.developmentRecord?.appAnalytics).toMatchObject([
    { name: 'inapp_browser_open', properties: { source: 'cart', url: shop } },
    { name: 'inapp_browser_close', properties: { source: 'cart', url: shop } },
  ])
})

test('what cannot lie above the application goes to the system, and what is no link of ours nowhere', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null)
  const assign = jest.spyOn(location, 'assign').mockReturnValue()
  expect(await openLink(shop)).toBe(false)
  expect(open).toHaveBeenLastCalledWith(expect.stringMatching(openedShop), '_blank', 'noopener')

  for (const link of ['mailto:support@quilmar.example', 'javascript:alert(1)', ''])
    expect(await openLink(link)).toBe(false)
  expect(assign.mock.calls).toEqual([['mailto:support@quilmar.example']])
  await expect(openLink('javascript:alert(1)', {}, true)).rejects.toThrow()
})
