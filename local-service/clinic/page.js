const ask = async (method, path, body) => {
  const answer = await fetch(path, { method, body: body && JSON.stringify(body) })
  const text = await answer.text()
  const data = text ? JSON.parse(text) : undefined
  if (!answer.ok) throw new Error(data?.message ?? `Status ${answer.status}`)
  return data
}

/** The application's page listens ten ports below. */
const application = `${location.protocol}//${location.hostname}:${Number(location.port) - 10}`

const messageOf = ({ title, body, link }) => ({ notification: { title, body }, data: link ? { link } : {} })
const reached = ({ reached }) => (reached === 1 ? 'Reached one page.' : `Reached ${reached} pages.`)

/** For each form: what it says once its values have been sent, and `send` where they aren't sent as they stand there. */
const forms = {
  failures: { say: () => 'Started.' },
  push: { send: values => ({ ...messageOf(values), to: values.to }), say: reached },
  link: { say: reached },
  owners: {
    send: ({ countryId, withPets, ...rest }) => ({
      ...rest,
      countryId: Number(countryId),
      withPets: withPets === 'on',
    }),
    say: ({ user, token }) => `${user.email}\n${token}`,
  },
  'remote-config': { send: (_values, all) => ({ values: all }), say: () => 'Saved. Start the application again.' },
}

for (const form of document.forms) {
  const { send = values => values, say } = forms[form.dataset.post]
  const read = () => {
    const all = Object.fromEntries(new FormData(form))
    return [Object.fromEntries(Object.entries(all).filter(([, value]) => value !== '')), all]
  }

  form.addEventListener('submit', async event => {
    event.preventDefault()
    const output = form.querySelector('output')
    try {
      const answer = await ask('POST', `/clinic/${form.dataset.post}`, send(...read()))
      output.className = ''
      output.textContent = say(answer)
    } catch (error) {
      output.className = 'failed'
      output.textContent = error.message
    }
    await showLists()
  })

  form.querySelector('[data-starts]')?.addEventListener('click', event => {
    const [values] = read()
    const { starts } = event.target.dataset
    const value = starts === 'message' ? JSON.stringify(messageOf(values)) : (values.link ?? '')
    window.open(`${application}/?${new URLSearchParams({ [starts]: value })}`, '_blank')
  })
}

const element = (name, properties, ...children) => {
  const created = Object.assign(document.createElement(name), properties)
  created.append(...children.filter(Boolean))
  return created
}

const row = (title, detail, ...controls) =>
  element('li', {}, element('div', {}, title, element('small', { textContent: detail })), ...controls)

const button = (textContent, act) =>
  element('button', { type: 'button', className: 'quiet', textContent, onclick: () => act().finally(showLists) })

const showFailure = ({ id, kind, path = 'All paths', times, key }) =>
  row(
    document.querySelector(`[name=kind] [value="${kind}"]`).textContent,
    [path, times && `${times} more`, key && `only ${key.slice(0, 40)}`].filter(Boolean).join(' · '),
    button('End', () => ask('DELETE', `/clinic/failures?id=${id}`)),
  )

const showMessage = ({ to, text, code, link, verificationRef }) =>
  row(
    text,
    `To ${to}`,
    link && element('a', { href: link, target: '_blank', textContent: 'Open' }),
    code && !verificationRef && element('code', { textContent: code }),
    verificationRef && button('Confirm', () => ask('POST', '/clinic/messages/confirm', { verificationRef, otp: code })),
  )

/** For each list: how a row of it looks. */
const lists = { failures: showFailure, messages: showMessage }

const nothing = () => element('li', {}, element('small', { textContent: 'None yet.' }))
const showOwner = ({ email, displayName }) => element('option', { value: email, label: displayName })

const drawn = {}

/** Draws only what has changed: a code that is being selected stays so. */
const draw = (selector, items, show) => {
  const text = JSON.stringify(items)
  if (drawn[selector] === text) return
  drawn[selector] = text
  document.querySelector(selector).replaceChildren(...items.map(show))
}

const showLists = async () => {
  for (const [name, show] of Object.entries(lists)) {
    const items = await ask('GET', `/clinic/${name}`)
    if (items.length > 0) draw(`[data-list=${name}]`, items.slice(0, 8), show)
    else draw(`[data-list=${name}]`, [null], nothing)
  }
  draw('#owners', await ask('GET', '/clinic/owners'), showOwner)
}

for (const [name, value] of Object.entries(await ask('GET', '/clinic/remote-config'))) {
  const select = document.querySelector(`[name="${name}"]`)
  if (select) select.value = value
}
await showLists()
setInterval(() => document.hidden || showLists().catch(() => {}), 3000)
