import type { AlertButton, ShowAlert } from './types'

const style = `
.system-alert { box-sizing: border-box; width: min(320px, calc(100vw - 48px)); border: 0; border-radius: 14px; padding: 20px;
  background: #fff; color: #1c1c1e; font: 15px/1.4 system-ui, sans-serif; box-shadow: 0 12px 40px #0004 }
.system-alert::backdrop { background: #0006 }
.system-alert h2 { margin: 0 0 8px; font-size: 17px; overflow-wrap: anywhere }
.system-alert p { margin: 0; white-space: pre-line; overflow-wrap: anywhere }
.system-alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; margin: 12px -12px -12px 0 }
.system-alert button { min-width: 44px; min-height: 44px; padding: 0 12px; border: 0; border-radius: 8px; background: none;
  color: #0a5fd0; font: inherit; font-weight: 600; cursor: pointer }
.system-alert button.destructive { color: #b42318 }
.system-alert button:focus-visible { outline: 2px solid currentColor }`

const element = (name: string, text: string) => Object.assign(document.createElement(name), { textContent: text })

/** React Native Web shows nothing here. A dialog of the page itself lies above everything and keeps the focus. */
export const showAlert: ShowAlert = (title, message, buttons, { cancelable = false, onDismiss } = {}) => {
  const choices: AlertButton[] = buttons?.length ? buttons : [{ text: 'OK' }]
  const dialog = document.createElement('dialog')
  dialog.className = 'system-alert'
  dialog.role = 'alertdialog'
  dialog.ariaLabel = title

  let hasEnded = false
  const end = (chosen?: AlertButton) => {
    hasEnded = true
    dialog.close() // gives the focus back
    dialog.remove()
    if (chosen) chosen.onPress?.()
    else onDismiss?.()
  }

  const row = document.createElement('div')
  for (const choice of choices) {
    const button = Object.assign(element('button', choice.text ?? 'OK'), { className: choice.style ?? 'default' })
    button.addEventListener('click', () => end(choice))
    row.append(button)
  }
  dialog.append(element('style', style), element('h2', title), ...(message ? [element('p', message)] : []), row)

  // Escape closes a dialog whatever it asks. Where that is no answer, it opens again.
  const withoutPress = choices.length === 1 ? choices[0] : choices.find(choice => choice.style === 'cancel')
  dialog.addEventListener('close', () => {
    if (hasEnded) return
    if (withoutPress ?? cancelable) end(withoutPress)
    else dialog.showModal()
  })

  document.body.append(dialog)
  dialog.showModal()
}
