import { html } from 'hono/html'
import type { Owner } from '../owners'
import { issueToken, type LoginMethod } from '../tokens'
import { drawPage } from './page'
import type { Visit } from './visit'

interface Settings {
  isSignUp?: boolean
  loginMethod?: LoginMethod
}

/** The application takes the page away as soon as it has the token. */
export const drawSignedIn = async (visit: Visit, { user }: Owner, { isSignUp = false, loginMethod }: Settings = {}) =>
  drawPage(visit, {
    title: visit.words.signedIn,
    path: '/continue',
    messages: [{ type: 'token', payload: { token: await issueToken(user.uuid, { loginMethod }), isSignUp } }],
    content: html`<p>${visit.words.signedInInfo}</p>`,
  })
