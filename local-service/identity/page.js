// Runs inside the sign-in page. On a phone the web view reads the messages; in the browser the application's page,
// which listens ten ports below, is the frame's parent. Nobody else may hear the token.
const applicationOrigin = `${location.protocol}//${location.hostname}:${Number(location.port) - 10}`

const tellParent = message => {
  if (parent !== window) parent.postMessage(JSON.stringify(message), applicationOrigin)
}

const tell = message => {
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify(message))
  else tellParent(message)
}

/** A web view knows by itself where its page is. */
const tellAddress = url => tellParent({ type: 'address', payload: { url } })

document.querySelector('[data-closes]')?.addEventListener('click', () => tell({ type: 'goBack' }))

for (const eye of document.querySelectorAll('.eye'))
  eye.addEventListener('click', () => {
    const input = eye.parentElement.querySelector('input')
    const isShown = input.type === 'text'
    input.type = isShown ? 'password' : 'text'
    input.toggleAttribute('data-shown', !isShown)
    eye.setAttribute('aria-pressed', String(!isShown))
  })

for (const form of document.forms)
  form.addEventListener('submit', event => {
    // A second press while the first one is under way does nothing.
    if (form.dataset.isSent) event.preventDefault()
    form.dataset.isSent = 'true'
  })
