/*
 * Draws the pages a checkout can show: the card form, paid, refused and lapsed. Each takes its
 * words in the language of the checkout and goes through `draw`, which adds the common frame and
 * the script. What the application should learn travels as `messages` with the page. The functions
 * keep no state; the checkout routes decide which page is due.
 */
import { readFileSync } from 'node:fs'
import { html, raw } from 'hono/html'
import { findLook } from '../identity/looks'
import { drawFrame } from '../identity/page'
import { wordsFor } from '../languages'
import { checkoutWords } from './checkout-words'

/**
 * The stored checkout has all these fields, so the routes pass it as it is.
 */
interface Shown {
  /** Of the owner who pays. */
  language: string
  /** What is paid for. */
  service: string
  amount: number
  currencyCode: string
}

/** Groups what is typed into the card's fields. */
const script = readFileSync(`${__dirname}/checkout-page.html`, 'utf8')

/**
 * `html` escapes the values put into it, while the script goes in with `raw`, since escaped tags
 * would show as text. Without `messages` the application is told nothing, as with the card form
 * and the lapsed page.
 */
const draw = (language: string, title: string, content: ReturnType<typeof html>, messages: object[] = []) =>
  drawFrame({
    look: findLook().look,
    language,
    title,
    messages,
    body: html`<main class="checkout">${content}</main>
      ${raw(script)}`,
  })

/**
 * The attribute stands in single quotes because the JSON in it needs the double ones.
 */
const backButton = (text: string) =>
  html`<button class="button second" type="button" data-tells='{"type":"navigateBack"}' data-testid="BackToBooking">
    ${text}
  </button>`

export const drawCardForm = ({ language, service, amount, currencyCode }: Shown) => {
  const words = wordsFor(checkoutWords, language)
  // `Intl` refuses tags with an underscore, so `nb_NO` becomes `nb-NO`. The amount is in whole
  // units of the currency: 49 in GBP reads £49.00.
  const price = new Intl.NumberFormat(language.replace('_', '-'), { style: 'currency', currency: currencyCode }).format(
    amount,
  )
  const pay = words.pay.replace('{price}', price)
  // The form has no action, so it posts to the address it was loaded from, which carries the
  // secret. Backslashes in the patterns are doubled because the template takes one away. The
  // number may have 14 to 23 digits and spaces; the one filled in has 19.
  return draw(
    language,
    pay,
    html`
      <p class="what">${service}</p>
      <h1>${price}</h1>
      <form method="post">
        <div class="field">
          <label for="number">${words.cardNumber}</label>
          <input
            id="number"
            name="number"
            inputmode="numeric"
            autocomplete="cc-number"
            required
            pattern="[\\d ]{14,23}"
            value="4242 4242 4242 4242"
            data-groups="4"
          />
        </div>
        <div class="pair">
          <div class="field">
            <label for="expires">${words.expires}</label>
            <input
              id="expires"
              name="expires"
              inputmode="numeric"
              autocomplete="cc-exp"
              required
              pattern="\\d\\d/\\d\\d"
              placeholder="MM/YY"
              value="12/34"
              data-month
            />
          </div>
          <div class="field">
            <label for="code">${words.securityCode}</label>
            <input
              id="code"
              name="code"
              inputmode="numeric"
              autocomplete="cc-csc"
              required
              pattern="\\d{3,4}"
              maxlength="4"
              value="123"
            />
          </div>
        </div>
        <button class="button" data-testid="PayButton">${pay}</button>
      </form>
      ${backButton(words.back)}
      <aside>Nobody is charged here. A card that ends in 0002 is refused.</aside>
    `,
  )
}

export const drawPaid = ({ language }: Shown, messages: object[]) => {
  const words = wordsFor(checkoutWords, language)
  return draw(
    language,
    words.paid,
    html`<div class="spinner"></div>
      <h1>${words.paid}</h1>
      <p role="status">${words.paidInfo}</p>`,
    messages,
  )
}

/**
 * The code goes only into the message; the reader sees just the heading.
 */
export const drawRefused = ({ language }: Shown, errorCode: string) => {
  const words = wordsFor(checkoutWords, language)
  const messages = [{ type: 'PaymentError', payload: { errorCode } }]
  return draw(language, words.refused, html`<h1>${words.refused}</h1>`, messages)
}

export const drawLapsed = ({ language }: Shown) => {
  const words = wordsFor(checkoutWords, language)
  return draw(
    language,
    words.lapsed,
    html`<h1>${words.lapsed}</h1>
      <p>${words.lapsedInfo}</p>
      ${backButton(words.back)}`,
  )
}
