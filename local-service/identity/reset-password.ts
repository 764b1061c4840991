/*
 * Lets owners who forgot their password choose a new one through a link. A request stores a random
 * secret with the owner and sends the link that contains it; the page behind that link posts the
 * new password back to the same secret. The secrets live in the memory of this process, so a
 * restart makes the links that were sent expire. The forms are drawn anew with an error where
 * something fails.
 */
import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { html } from 'hono/html'
import { sendMessage } from '../outbox'
import { findOwnerByEmail, type Owner } from '../owners'
import { emailField, errorLine, isNewPassword, passwordField, readForm } from './forms'
import { drawPage } from './page'
import { visitOf, type Visit } from './visit'

/** Who may choose a new password, by the secret in the link that they were sent. It works once. */
const askedBy = new Map<string, Owner>()

/**
 * Also what an expired link leads to: the error then takes the place of the explanation, and the
 * owner can ask for a new link at once.
 */
const drawRequest = (visit: Visit, error?: string) =>
  drawPage(visit, {
    title: visit.words.resetPassword,
    path: '/u/reset-password/request',
    backTo: visit.linkTo('/u/login'),
    content: html`
      <form method="post" action="${visit.linkTo('/u/reset-password/request')}">
        ${error ? errorLine(error) : html`<p>${visit.words.resetInfo}</p>`} ${emailField(visit)}
        <button class="button" data-testid="SubmitButton">${visit.words.sendLink}</button>
      </form>
    `,
  })

/** Says the same whether there is an account or not: strangers learn nothing. */
const drawSent = (visit: Visit) =>
  drawPage(visit, {
    title: visit.words.linkSent,
    path: '/u/reset-password/sent',
    backTo: visit.linkTo('/u/login'),
    content: html`
      <p>${visit.words.linkSentInfo}</p>
      <aside lang="en">
        <a class="link" href="/clinic#codes-and-emails" target="_blank">This inbox is on the clinic page</a>
      </aside>
    `,
  })

/**
 * The secret is part of the form's address, so it comes back with the password and no other state
 * has to be kept.
 */
const drawNewPassword = (visit: Visit, secret: string, error?: string) =>
  drawPage(visit, {
    title: visit.words.choosePassword,
    path: '/u/reset-password/new',
    backTo: visit.linkTo('/u/login'),
    content: html`
      <form method="post" action="${visit.linkTo(`/u/reset-password/new/${secret}`)}">
        ${errorLine(error)} ${passwordField(visit, 'new')}
        <button class="button" data-testid="SubmitButton">${visit.words.savePassword}</button>
      </form>
    `,
  })

/** The link opened this page in the device's browser, outside the application. */
const drawSaved = (visit: Visit) =>
  drawPage(visit, {
    title: visit.words.passwordSaved,
    path: '/u/reset-password/saved',
    backTo: visit.linkTo('/u/login'),
    content: html`<p>${visit.words.passwordSavedInfo}</p>`,
  })

export const resetPasswordRoutes = new Hono()
  .get('/request', context => context.html(drawRequest(visitOf(context))))
  .post('/request', async context => {
    const visit = visitOf(context)
    const { email } = await readForm(context)
    const owner = findOwnerByEmail(email, visit.countryId)
    // No refusal when there is no owner: the request goes on to the same page, and no message is
    // sent.
    if (owner) {
      const secret = randomUUID()
      askedBy.set(secret, owner)
      const link = visit.linkTo(`/u/reset-password/new/${secret}`)
      sendMessage({ to: owner.user.email, text: visit.words.choosePassword, link })
    }
    return context.html(drawSent(visit))
  })
  .get('/new/:secret', context => {
    const visit = visitOf(context)
    const secret = context.req.param('secret')
    // Opening or reloading the page just looks the secret up. It is used up by saving a password,
    // not by a visit.
    return context.html(
      askedBy.has(secret) ? drawNewPassword(visit, secret) : drawRequest(visit, visit.words.linkExpired),
    )
  })
  .post('/new/:secret', async context => {
    const visit = visitOf(context)
    const secret = context.req.param('secret')
    const owner = askedBy.get(secret)
    const { password } = await readForm(context)
    // The secret comes before the password, so a spent link leads to a new request whatever was
    // typed.
    if (!owner) return context.html(drawRequest(visit, visit.words.linkExpired))
    // Returns before the secret is deleted, so the owner can try again from the same link.
    if (!isNewPassword(password)) return context.html(drawNewPassword(visit, secret, visit.words.passwordHint))
    owner.password = password
    // From here on the same link finds no owner and shows the page for a new request.
    askedBy.delete(secret)
    return context.html(drawSaved(visit))
  })
