// Draws what /clinic/sections tells: each feature's operations as forms, and its rows with their buttons.

const ask = async (method, path, body) => {
  const answer = await fetch(path, { method, body: body && JSON.stringify(body) })
  const text = await answer.text()
  // An answer without a body gives undefined, as parsing an empty text would throw.
  const data = text ? JSON.parse(text) : undefined
  // The message of the service is shown to the person; the status stands in where there is none.
  if (!answer.ok) throw new Error(data?.message ?? `Status ${answer.status}`)
  return data
}

const element = (name, properties, ...children) => {
  const created = Object.assign(document.createElement(name), properties)
  // Leaving out falsy children lets callers write `link && element(...)`. Texts are appended as
  // text nodes, so markup in them is not interpreted.
  created.append(...children.filter(Boolean))
  return created
}

const drawInput = (name, { kind = 'text', value = '', placeholder = '', options, namesOwner, isRequired }) => {
  if (options) {
    const choices = options.map(option => element('option', { value: String(option.value), textContent: option.label }))
    const select = element('select', { name }, ...choices)
    // Options hold texts, so a value of 826 has to become "826" to select its market. Without a
    // value the first option is chosen.
    select.value = String(value || options[0].value)
    return select
  }
  if (kind === 'tick') return element('input', { name, type: 'checkbox', checked: value === true })
  const input = element(kind === 'long' ? 'textarea' : 'input', { name, value, placeholder, required: isRequired })
  if (kind === 'number') Object.assign(input, { type: 'number', min: 0 })
  // Ties the input to the list of addresses that `show` keeps up to date.
  if (namesOwner) input.setAttribute('list', 'owners')
  return input
}

const drawField = ([name, field]) => {
  const input = drawInput(name, field)
  return field.kind === 'tick'
    ? element('label', { className: 'tick' }, input, field.label)
    : element('label', {}, field.label, input)
}

/** As the service reads it: an empty field isn't sent, a choice keeps its own value. */
const readInput = (input, { kind, options }) => {
  // The element itself would give the text "826", while its index leads back to the number 826
  // that the service's reader expects.
  if (options) return options[input.selectedIndex].value
  if (kind === 'tick') return input.checked
  if (input.value === '') return undefined
  return kind === 'number' ? Number(input.value) : input.value
}

const perform = async (name, values) => {
  const answer = await ask('POST', `/clinic/${name}`, values)
  if (answer.open) window.open(answer.open, '_blank')
  return answer.note ?? 'Done.'
}

/**
 * What a person still has to fill in: fields with a label that aren't known already. Fields
 * without one are left to tests and rows.
 */
const asked = (fields, known = {}) => Object.entries(fields).filter(([name, { label }]) => label && !(name in known))

const drawForm = ({ name, label, fields }, known = {}, onDone = () => {}) => {
  const output = element('output')
  const button = element('button', { textContent: label })
  const form = element('form', {}, ...asked(fields, known).map(drawField), button, output)
  form.addEventListener('submit', async event => {
    event.preventDefault()
    button.disabled = true
    try {
      // The same `asked` list draws the inputs and reads them, so each name is found in the form.
      const typed = asked(fields, known).map(([field, its]) => [field, readInput(form.elements[field], its)])
      // Known values come last, so nothing typed can replace what the row has given.
      output.textContent = await perform(name, { ...Object.fromEntries(typed), ...known })
      output.className = ''
      onDone()
    } catch (error) {
      output.className = 'failed'
      output.textContent = error.message
    }
    // Reached after a failure too, since the error has been caught and shown, so the person can
    // try again.
    button.disabled = false
    await refresh()
  })
  return form
}

/**
 * One dialog serves all rows; each press replaces its content.
 */
const dialog = document.querySelector('dialog')

/** What the row doesn't know is asked for first. */
const press = async (operation, label, values, row) => {
  // A failure's End button knows its id and the operation has no labelled fields, so it runs at
  // once. An operation with a labelled field missing from `values` opens the dialog.
  if (asked(operation.fields, values).length > 0) {
    const close = element('button', { type: 'button', className: 'quiet', textContent: 'Close' })
    close.onclick = () => dialog.close()
    const form = drawForm(operation, values, () => dialog.close())
    dialog.replaceChildren(element('h2', { textContent: label }), form, close)
    return dialog.showModal()
  }
  try {
    await perform(operation.name, values)
  } catch (error) {
    // No refresh follows, and an unchanged list isn't drawn again, so the message stays until the
    // rows change.
    row.append(element('output', { className: 'failed', textContent: error.message }))
    return
  }
  await refresh()
}

/**
 * Operations of all sections by name. It must be filled before the first row is drawn, because a
 * row's button names its operation and borrows its label.
 */
const operations = {}

const drawRow = ({ title, detail, code, link, buttons = [] }) => {
  const row = element(
    'li',
    {},
    element('div', {}, title, detail && element('small', { textContent: detail })),
    link && element('a', { href: link, target: '_blank', textContent: 'Open' }),
    code && element('code', { textContent: code }),
  )
  const drawButton = ({ operation: name, label = operations[name].label, values }) => {
    const onclick = () => press(operations[name], label, values, row)
    return element('button', { type: 'button', className: 'quiet', textContent: label, onclick })
  }
  row.append(element('div', { className: 'buttons' }, ...buttons.map(drawButton)))
  return row
}

const nothing = () => element('li', {}, element('small', { textContent: 'None yet.' }))

const drawSection = ({ title, hint, operations: own, rows }) => {
  // A section without `rows` gets no list. An empty array still counts as one, and later says
  // "None yet."
  const list = rows && element('ul')
  const forms = own.filter(({ isForRows }) => !isForRows).map(operation => drawForm(operation))
  // "Codes and emails" gets the id "codes-and-emails", so a changed title also changes the links
  // to its section.
  const id = title.toLowerCase().replaceAll(' ', '-')
  const heading = [element('h2', { textContent: title }), element('p', { className: 'hint', textContent: hint })]
  document.querySelector('main').append(element('section', { id }, ...heading, ...forms, list))
  return list
}

/**
 * The JSON that each list was last drawn from.
 */
const drawn = new Map()

/** Draws only what has changed: a code that is being selected stays so. */
const draw = (list, items, show) => {
  const text = JSON.stringify(items)
  if (drawn.get(list) === text) return
  drawn.set(list, text)
  list.replaceChildren(...items.map(show))
}

const owner = document.querySelector('#owner')
const load = () => ask('GET', `/clinic/sections?owner=${encodeURIComponent(owner.value)}`)

/**
 * Sections and forms are drawn once, from this first answer. Later answers renew just the rows and
 * the owners, so a half-filled form outlasts every refresh.
 */
const first = await load()
for (const operation of first.sections.flatMap(section => section.operations)) operations[operation.name] = operation
const lists = first.sections.map(drawSection)

const showOwner = ({ email, name }) => element('option', { value: email, label: name })

const show = ({ sections, owners }) => {
  // Lists are matched to sections by position, which relies on the service sending the sections in
  // the same order each time.
  sections.forEach(({ rows }, index) => {
    if (rows?.length > 0) draw(lists[index], rows, drawRow)
    else if (rows) draw(lists[index], [null], nothing)
  })
  draw(document.querySelector('#owners'), owners, showOwner)
}

const refresh = async () => show(await load())

show(first)
// A failed refresh is passed over quietly, and the next one tries again.
owner.addEventListener('input', () => refresh().catch(() => {}))
// Asks every three seconds, but not while the page is hidden.
setInterval(() => document.hidden || refresh().catch(() => {}), 3000)
// A link to a section finds it once it is drawn.
if (location.hash) document.querySelector(location.hash)?.scrollIntoView()
