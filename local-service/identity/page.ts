import { readFileSync } from 'node:fs'
import { html, raw } from 'hono/html'
import { readableColors } from '../../packages/theme/themes/readable-colors'
import { paintsOf } from '../../packages/ui-kit/atoms/pictures/drawings/drawing'
import { sittingPair } from '../../packages/ui-kit/atoms/pictures/drawings/sitting-pair'
import type { Visit } from './visit'

type Html = ReturnType<typeof html>

/** What the page tells the application. */
export type Message =
  | { type: 'token'; payload: { token: string; isSignUp: boolean } }
  | { type: 'analytics'; payload: { eventName: string; extraPayload: unknown } }
  | { type: 'bankIDAutostartToken'; payload: { autoStartToken: string } }

interface Page {
  title: string
  /** The page's path at the identity provider. */
  path: string
  content: Html
  messages?: Message[]
  /** Where "Back" leads. Without it the page closes. */
  backTo?: string
}

/** The page's style and script. */
const head = readFileSync(`${__dirname}/head.html`, 'utf8')

/** The cat and dog of the application itself, in the colours of the look. */
const drawSittingPair = ({ look: { colors } }: Visit) => {
  const { viewBox, draw } = sittingPair
  return raw(
    `<svg width="193" height="120" aria-hidden="true" fill="none" viewBox="${viewBox}">${draw(paintsOf(colors))}</svg>`,
  )
}

const variables = ({ colors, heading, text, strong, buttonRadius }: Visit['look']) =>
  raw(`
  @font-face { font-family: heading; src: url(/fonts/${heading}.ttf) }
  @font-face { font-family: text; src: url(/fonts/${text}.ttf) }
  @font-face { font-family: text; font-weight: 600; src: url(/fonts/${strong}.ttf) }
  :root {
    --main: ${colors.main}; --light: ${colors.light}; --accent: ${colors.accent}; --warning: ${readableColors(colors).textColor.warning};
    --title: ${colors.typography.h2}; --primary: ${colors.typography.primary};
    --line: ${colors.black[4]}; --button-radius: ${buttonRadius}px;
  }`)

const arrow = raw(
  '<svg width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="M20 12H4m7-7-7 7 7 7"/></svg>',
)

const drawBack = (name: string, backTo?: string) =>
  backTo
    ? html`<a class="back" href="${backTo}" aria-label="${name}">${arrow}</a>`
    : html`<button class="back" type="button" data-tells='{"type":"goBack"}' aria-label="${name}">${arrow}</button>`

interface Frame extends Pick<Visit, 'look' | 'language'> {
  title: string
  body: Html
  /** Told to the application as soon as the page is there. */
  messages: object[]
  /** What a web view would see as the page's address, so that a frame is told it too. */
  address?: string
}

/** A page that the application opens, in the colours and fonts of its edition. */
export const drawFrame = ({ look, language, title, body, messages, address = '' }: Frame) =>
  html`<!doctype html>
    <html lang="${language.replace('_', '-')}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <link rel="icon" href="data:," />
        <style>
          ${variables(look)}
        </style>
        ${raw(head)}
      </head>
      <body data-address="${address}" data-messages="${JSON.stringify(messages)}">
        ${body}
      </body>
    </html>`

export const drawPage = (visit: Visit, { title, path, content, messages = [], backTo }: Page) => {
  const { edition, language, look, words } = visit
  const address = new URL(path, edition.BASE_URL.replace('service.', 'identity.')).href
  const isSober = edition.FLAVOUR === 'grelland'
  // Wenlo's application draws its own arrow over this one page.
  const hasArrow = edition.FLAVOUR !== 'wenlo' || path !== '/u/reset-password/request'
  const body = html`
    <header>
      ${hasArrow ? drawBack(words.back, backTo) : ''}
      <span>${edition.APP_NAME}</span>
    </header>
    <main>
      ${isSober ? '' : drawSittingPair(visit)}
      <h1>${title}</h1>
      ${content}
    </main>
  `
  return drawFrame({ look, language, title, body, messages, address })
}
