/*
 * Plays a BankID sign-in from the form to the signed-in page. A well-formed personal number is
 * kept under a random token, and the waiting page carries that token in its confirm and refuse
 * links. Confirming uses the token up and signs in the owner with that number, or creates one;
 * refusing discards it. The pending numbers live in a map in memory, so they are gone after a
 * restart.
 */
import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { html } from 'hono/html'
import { wordsFor } from '../languages'
import { createOwner, owners } from '../owners'
import { demonstrationButton } from './demonstration-button'
import { errorLine, readForm } from './forms'
import { drawPage } from './page'
import { bankIdWords } from './sign-in-words'
import { drawSignedIn } from './signed-in'
import { visitOf, type Visit } from './visit'

const sweden = 752
/**
 * Seconds before the waiting page moves on by itself, which leaves time to press Refuse.
 */
const waitSeconds = 3

/** Whose identification is under way, by the token that starts the BankID application. */
const identifications = new Map<string, string>()

export const isBankIdCountry = ({ countryId }: Visit) => countryId === sweden

/** Where Swedish owners begin. */
export const drawBankId = (visit: Visit, { typed = '', error }: { typed?: string; error?: string } = {}) => {
  const words = wordsFor(bankIdWords, visit.language)
  return drawPage(visit, {
    title: visit.words.signIn,
    path: '/u/bankid',
    content: html`
      <form method="post" action="${visit.linkTo('/u/bankid')}">
        ${errorLine(error)}
        <div class="field">
          <label for="personalNumber">${words.personalNumber}</label>
          <input
            id="personalNumber"
            name="personalNumber"
            inputmode="numeric"
            required
            value="${typed}"
            maxlength="13"
            aria-describedby="hint"
            data-testid="PersonalNumberInput"
          />
          <small id="hint">${words.personalNumberHint}</small>
        </div>
        <button class="button" data-testid="BankIdButton">${words.continueWithBankId}</button>
      </form>
      <div class="or">${words.or}</div>
      <a class="button second" href="${visit.linkTo('/u/login')}" data-testid="EmailSignInLink"
        >${words.signInWithEmail}</a
      >
      ${demonstrationButton(visit)}
    `,
  })
}

/** Nobody here has the BankID application, so the page goes on by itself as if the owner had confirmed. */
const drawWaiting = (visit: Visit, autoStartToken: string) => {
  const words = wordsFor(bankIdWords, visit.language)
  // The timed refresh and the Confirm button lead to the same address, so waiting and pressing
  // have the same effect.
  const confirmed = visit.linkTo(`/u/bankid/${autoStartToken}/confirmed`)
  return drawPage(visit, {
    title: words.waiting,
    path: '/u/bankid',
    backTo: visit.linkTo('/'),
    messages: [{ type: 'bankIDAutostartToken', payload: { autoStartToken } }],
    content: html`
      <p>${words.waitingInfo}</p>
      <div class="spinner" role="progressbar"></div>
      <meta http-equiv="refresh" content="${waitSeconds};url=${confirmed}" />
      <aside lang="en">
        <p>In place of the BankID app:</p>
        <a class="button" href="${confirmed}" data-testid="BankIdConfirm">Confirm</a>
        <a class="link" href="${visit.linkTo(`/u/bankid/${autoStartToken}/refused`)}" data-testid="BankIdRefuse"
          >Refuse</a
        >
      </aside>
    `,
  })
}

const drawRefused = (visit: Visit) => {
  const words = wordsFor(bankIdWords, visit.language)
  return drawPage(visit, {
    title: words.refused,
    path: '/u/bankid',
    backTo: visit.linkTo('/'),
    content: html`
      <p>${words.refusedInfo}</p>
      <a class="button" href="${visit.linkTo('/')}">${words.tryAgain}</a>
    `,
  })
}

export const bankIdRoutes = new Hono()
  .post('/', async context => {
    const visit = visitOf(context)
    const { personalNumber } = await readForm(context)
    // Spaces and hyphens may be typed: "20000101-0000" becomes "200001010000". Twelve digits with
    // the century are needed, so the ten-digit form is refused. On refusal the form gets back the
    // text as it was typed, not the stripped digits.
    const digits = personalNumber.replace(/[\s-]/g, '')
    if (!/^(19|20)\d{10}$/.test(digits))
      return context.html(
        drawBankId(visit, {
          typed: personalNumber,
          error: wordsFor(bankIdWords, visit.language).personalNumberWrong,
        }),
      )
    const autoStartToken = randomUUID()
    // The stripped digits are stored, because the confirmed route compares them with the owners'
    // numbers as they stand.
    identifications.set(autoStartToken, digits)
    return context.html(drawWaiting(visit, autoStartToken))
  })
  .get('/:token/refused', context => {
    // Once the entry is gone, opening the confirmed address with this token shows the refusal too.
    identifications.delete(context.req.param('token'))
    return context.html(drawRefused(visitOf(context)))
  })
  .get('/:token/confirmed', context => {
    const visit = visitOf(context)
    const personalNumber = identifications.get(context.req.param('token'))
    // An unknown token and one that was already used look the same here, so reloading the
    // confirmed page shows the refusal.
    if (!personalNumber) return context.html(drawRefused(visit))
    // Each token signs in once: it is removed before the owner is looked up.
    identifications.delete(context.req.param('token'))
    // The comparison is exact text, so an owner is only found when the number is stored as twelve
    // digits without a hyphen.
    const known = owners.find(owner => owner.personalNumber === personalNumber)
    // A new owner starts with no more than the country of the visit and the number. Storing that
    // number is what lets the next sign-in find the same owner.
    const owner = known ?? createOwner({ countryId: visit.countryId }, { personalNumber })
    // A number that nobody had makes this visit a sign-up, not a sign-in.
    return context.html(drawSignedIn(visit, owner, { isSignUp: !known, loginMethod: 'bankid' }))
  })
