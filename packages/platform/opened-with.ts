/**
 * The clinic page opens the closed application as a phone would: with a link, or with the message whose notification
 * was pressed. Both are taken out of the page's address, so that a reload is an ordinary start.
 */
const address = new URL(location.href)

export const openedWith = {
  link: address.searchParams.get('link') ?? undefined,
  message: address.searchParams.get('message') ?? undefined,
}

if (openedWith.link ?? openedWith.message) history.replaceState(history.state, '', '/')
