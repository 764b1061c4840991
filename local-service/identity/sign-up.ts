/*
 * Draws the sign-up form, checks what was entered and creates the owner in the visit's country.
 * The new owner is signed in straight away, without going through the sign-in form. A mistake
 * draws the form again with its reason.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { createOwner, findOwnerByEmail } from '../owners'
import { emailField, errorLine, isEmail, isNewPassword, passwordField, readForm } from './forms'
import { drawPage } from './page'
import { drawSignedIn } from './signed-in'
import { visitOf, type Visit } from './visit'

/**
 * When the visit begins with this page there is nothing to go back to, so the arrow closes it.
 */
export const drawSignUp = (visit: Visit, { email, error }: { email?: string; error?: string } = {}) =>
  drawPage(visit, {
    title: visit.words.signUp,
    path: '/u/signup',
    backTo: visit.beginsWithSignUp ? undefined : visit.linkTo('/u/login'),
    content: html`
      <form method="post" action="${visit.linkTo('/u/signup')}">
        ${errorLine(error)} ${emailField(visit, email)} ${passwordField(visit, 'new')}
        <button class="button" data-testid="SubmitButton">${visit.words.signUp}</button>
      </form>
      <p class="other">${visit.words.haveAccount}</p>
      <a class="button second" href="${visit.linkTo('/u/login')}" data-testid="SignInLink">${visit.words.signIn}</a>
    `,
  })

/**
 * Gives the first mistake alone, and the search for an existing owner comes last, once both fields
 * are well formed. Without a mistake the result is falsy, which the route takes as leave to create
 * the owner.
 */
const findError = ({ words }: Visit, { email, password }: { email: string; password: string }) => {
  if (!isEmail(email)) return words.emailInvalid
  if (!isNewPassword(password)) return `${words.password}: ${words.passwordHint}`
  return findOwnerByEmail(email) && words.emailTaken
}

export const signUpRoutes = new Hono()
  .get('/', context => context.html(drawSignUp(visitOf(context))))
  .post('/', async context => {
    const visit = visitOf(context)
    const { email, password } = await readForm(context)
    const error = findError(visit, { email, password })
    if (error) return context.html(drawSignUp(visit, { email, error }))
    const owner = createOwner({ email, countryId: visit.countryId }, { password })
    return context.html(drawSignedIn(visit, owner, { isSignUp: true }))
  })
