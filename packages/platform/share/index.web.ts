import type { ShareFile, ShareMessage } from './types'

const style = `
.share-sheet { box-sizing: border-box; width: min(480px, 100vw); max-width: none; margin: auto auto 0; border: 0; padding: 20px 24px 24px;
  border-radius: 16px 16px 0 0; background: #fff; color: #1c1c1e; font: 16px/1.45 system-ui, sans-serif; box-shadow: 0 -8px 40px #0004 }
.share-sheet::backdrop { background: #0006 }
.share-sheet p { margin: 0; max-height: 50vh; overflow: auto; white-space: pre-line; overflow-wrap: anywhere; user-select: all }
.share-sheet div { display: flex; justify-content: flex-end; gap: 4px; margin: 16px -12px 0 0 }
.share-sheet button { min-width: 44px; min-height: 44px; padding: 0 12px; border: 0; border-radius: 8px; background: none;
  color: #0a5fd0; font: inherit; font-weight: 600; cursor: pointer }
.share-sheet button:focus-visible { outline: 2px solid currentColor }`

const element = (name: string, textContent: string) => Object.assign(document.createElement(name), { textContent })

/** A browser without a sheet of its own gets a small one: the message, to be copied. */
const showSheet: ShareMessage = message =>
  new Promise(resolve => {
    const sheet = document.createElement('dialog')
    sheet.className = 'share-sheet'
    sheet.ariaLabel = message

    let wasShared = false
    const text = element('p', message)
    const copy = element('button', 'Copy')
    copy.dataset.testid = 'ShareSheetCopy'
    copy.addEventListener('click', async () => {
      try {
        await navigator.clipboard.writeText(message)
        wasShared = true
        sheet.close()
      } catch {
        getSelection()?.selectAllChildren(text) // the clipboard is closed to this page: the owner copies by hand
      }
    })
    const dismiss = element('button', 'Close')
    dismiss.dataset.testid = 'ShareSheetClose'
    dismiss.addEventListener('click', () => sheet.close())
    const row = document.createElement('div')
    row.append(dismiss, copy)
    sheet.append(element('style', style), text, row)

    // Escape closes it too.
    sheet.addEventListener('close', () => {
      sheet.remove()
      resolve({ wasShared })
    })
    document.body.append(sheet)
    sheet.showModal()
  })

export const shareMessage: ShareMessage = async message => {
  if (!navigator.share) return showSheet(message)
  try {
    await navigator.share({ text: message })
    return { wasShared: true }
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return { wasShared: false }
    throw error
  }
}

export const shareFile: ShareFile = ({ name, url }) => {
  Object.assign(document.createElement('a'), { href: url, download: name }).click()
  return Promise.resolve()
}
