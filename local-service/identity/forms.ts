/*
 * Holds the form pieces of the sign-in pages: fields to draw, a reader for what was posted, and
 * the rules for addresses and new passwords. The reader always gives three texts, so callers need
 * no check for missing fields before they apply the rules.
 */
import type { Context } from 'hono'
import { html } from 'hono/html'
import type { Visit } from './visit'

export const emailField = ({ words }: Visit, email = '') => html`
  <div class="field">
    <label for="email">${words.email}</label>
    <input
      id="email"
      name="email"
      type="email"
      autocomplete="username"
      autocapitalize="none"
      required
      value="${email}"
      data-testid="EmailInput"
    />
  </div>
`

/** A new password must be long enough; one that is asked for again must only be right. */
export const passwordField = ({ words }: Visit, kind: 'new' | 'current') => html`
  <div class="field">
    <label for="password">${words.password}</label>
    <input
      id="password"
      name="password"
      type="password"
      autocomplete="${kind}-password"
      required
      minlength="${kind === 'new' ? 8 : 1}"
      aria-describedby="hint"
      data-testid="PasswordInput"
    />
    <button class="eye" type="button" aria-pressed="false" aria-label="${words.showPassword}">
      <svg width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="1.5">
        <path d="M2 12s3.500-6.500 10-6.500S22 12 22 12s-3.500 6.500-10 6.500S2 12 2 12Z" />
        <circle cx="12" cy="12" r="3" />
      </svg>
    </button>
    ${kind === 'new' ? html`<small id="hint">${words.passwordHint}</small>` : ''}
  </div>
`

/**
 * Without a message, or with an empty one, this adds nothing to the page.
 */
export const errorLine = (error?: string) =>
  error ? html`<p class="wrong" role="alert" data-testid="SignInError">${error}</p>` : ''

/**
 * A form value may be absent or an uploaded file; both count as empty text.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value : '')

export const readForm = async (context: Context) => {
  const { email, password, personalNumber } = await context.req.parseBody()
  // Only the address is trimmed, since spaces may belong to a password.
  return { email: textOf(email).trim(), password: textOf(password), personalNumber: textOf(personalNumber) }
}

export const isEmail = (text: string) => text.length <= 254 && /^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/.test(text)

/**
 * The same minimum stands as minlength in passwordField, so change both together.
 */
export const isNewPassword = (text: string) => text.length >= 8
