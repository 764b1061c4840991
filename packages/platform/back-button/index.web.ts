import type { OnBackButton } from './types'

/**
 * The browser only tells which entry of its history was left. So there is one entry above the page's own for as long as
 * the application is open: what leaves it is the back button.
 */
const ABOVE = 'above'

const answers = new Set<() => boolean>()

const waitAbove = () => {
  if (history.state !== ABOVE) history.pushState(ABOVE, '', '/')
}

// Browsers pass over entries that nobody's press has led to.
for (const press of ['click', 'keydown']) addEventListener(press, waitAbove, true)

addEventListener('popstate', () => {
  if ([...answers].reverse().some(answer => answer())) waitAbove()
  else history.back()
})

export const onBackButton: OnBackButton = answer => {
  answers.add(answer)
  return () => void answers.delete(answer)
}
