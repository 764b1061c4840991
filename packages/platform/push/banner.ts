/**
 * Shows a notification inside the page and, while the page is hidden, through the browser's
 * Notification API as well where that is granted. Both lead to the same `press`, which calls
 * `onPress` at most once for a banner.
 */
const VISIBLE_MS = 8000

const style = `
.push-banner { position: fixed; z-index: 2147483647; top: 12px; left: 12px; right: 12px; max-width: 420px; margin: auto;
  display: block; box-sizing: border-box; padding: 14px 16px; border: 0; border-radius: 14px; background: #fff;
  color: #1c1c1e; font: 15px/1.4 system-ui, sans-serif; text-align: start; box-shadow: 0 8px 30px #0004; cursor: pointer }
.push-banner b { display: block }`

/**
 * `textContent` shows markup in a title or body as plain text.
 */
const element = (name: string, text: string) => Object.assign(document.createElement(name), { textContent: text })

/** A notification as a phone shows it above the application, and as the system's own while the page is hidden. */
export const showBanner = ({ title = '', body = '' }: { title?: string; body?: string }, onPress: () => void) => {
  const banner = document.createElement('button')
  banner.className = 'push-banner'
  banner.dataset.testid = 'PushBanner'
  banner.append(element('style', style), element('b', title), element('span', body))

  const press = () => {
    // Once the banner is gone, by a press, the timer or `hideBanners`, pressing the system's
    // notification only brings the window forward.
    if (!banner.isConnected) return
    banner.remove()
    onPress()
  }
  banner.addEventListener('click', press)
  document.body.append(banner)

  const hideSoon = () => setTimeout(() => banner.remove(), VISIBLE_MS)
  if (!document.hidden) return void hideSoon()
  // In a hidden page the eight seconds begin when it is next seen, so the owner doesn't miss the
  // banner.
  addEventListener('visibilitychange', hideSoon, { once: true })
  if (typeof Notification === 'undefined' || Notification.permission !== 'granted') return
  new Notification(title, { body }).onclick = () => {
    window.focus()
    press()
  }
}

export const hideBanners = () => document.querySelectorAll('.push-banner').forEach(banner => banner.remove())
