/*
 * Decides which page a visit opens with and signs owners in by e-mail address and password. The
 * first page is sign-up, BankID or the password form, depending on the visit. A successful sign-in
 * ends in the signed-in page, and a failed one draws the form again. The demonstration button has
 * its own route, which leads to that same signed-in page.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { email as demonstrationEmail } from '../demonstration-sign-in'
import { findOwnerByEmail } from '../owners'
import { notFound } from '../refusal'
import { drawBankId, isBankIdCountry } from './bank-id'
import { demonstrationButton } from './demonstration-button'
import { emailField, errorLine, passwordField, readForm } from './forms'
import { drawPage } from './page'
import { drawSignUp } from './sign-up'
import { drawSignedIn } from './signed-in'
import { visitOf, type Visit } from './visit'

/**
 * After a failure the e-mail address is filled in again, but the password is not, and the
 * application is told `login_failed`. "Back" leads to the first page where that is a different
 * one; elsewhere it closes the page.
 */
const drawSignIn = (visit: Visit, { email, error }: { email?: string; error?: string } = {}) =>
  drawPage(visit, {
    title: visit.words.signIn,
    path: '/u/login',
    backTo: isBankIdCountry(visit) || visit.beginsWithSignUp ? visit.linkTo('/') : undefined,
    messages: error ? [{ type: 'analytics', payload: { eventName: 'login_failed', extraPayload: null } }] : [],
    content: html`
      <form method="post" action="${visit.linkTo('/u/login')}">
        ${errorLine(error)} ${emailField(visit, email)} ${passwordField(visit, 'current')}
        <button class="button" data-testid="SubmitButton">${visit.words.signIn}</button>
      </form>
      <a class="link" href="${visit.linkTo('/u/reset-password/request')}" data-testid="ResetPasswordLink"
        >${visit.words.forgotPassword}</a
      >
      <p class="other">${visit.words.newHere}</p>
      <a class="button second" href="${visit.linkTo('/u/signup')}" data-testid="SignUpLink">${visit.words.signUp}</a>
      ${demonstrationButton(visit)}
    `,
  })

export const signInRoutes = new Hono()
  .get('/', context => {
    const visit = visitOf(context)
    // Comes before the question of BankID, so a visit that begins with sign-up does so in a BankID
    // country too.
    if (visit.beginsWithSignUp) return context.html(drawSignUp(visit))
    return context.html(isBankIdCountry(visit) ? drawBankId(visit) : drawSignIn(visit))
  })
  .get('/u/login', context => context.html(drawSignIn(visitOf(context))))
  .post('/u/login', async context => {
    const visit = visitOf(context)
    const { email, password } = await readForm(context)
    const owner = findOwnerByEmail(email, visit.countryId)
    // An unknown address and an owner without a password both give undefined here. They get the
    // same words as a mistyped password, so the page does not tell which it was.
    if (owner?.password === undefined || owner.password !== password)
      return context.html(drawSignIn(visit, { email, error: visit.words.wrongPassword }))
    return context.html(drawSignedIn(visit, owner))
  })
  .post('/u/demonstration', context => {
    const visit = visitOf(context)
    const owner = findOwnerByEmail(demonstrationEmail, visit.countryId)
    if (!owner) throw notFound('demonstration owner') // they deleted their account
    return context.html(drawSignedIn(visit, owner))
  })
