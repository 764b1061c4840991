import type { LaunchScreen } from './types'

const fadeMilliseconds = 300

export const launchScreen: LaunchScreen = {
  // The page shows it from its first moment, and nothing else takes it away.
  keep: () => {},
  hide: () => {
    const picture = document.getElementById('launch-screen')
    if (!picture) return
    picture.style.transition = `opacity ${fadeMilliseconds}ms`
    picture.style.opacity = '0'
    picture.style.pointerEvents = 'none'
    setTimeout(() => picture.remove(), fadeMilliseconds)
  },
}
