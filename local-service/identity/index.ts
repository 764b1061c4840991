/*
 * Puts everything about who an owner is under its addresses: the hosted sign-in pages, the profile
 * and user routes, verification, memberships and the legal texts. The sign-in page without a
 * language redirects to the address that visitOf works out; the others need a locale written like
 * sv_SE, and sv-se matches none of them.
 */
import { Hono } from 'hono'
import type { Feature } from '../feature'
import { bankIdRoutes } from './bank-id'
import { biometricRoutes } from './biometrics'
import { legalTextRoutes } from './legal-texts'
import { membershipRoutes, membershipSection, newMemberships } from './memberships'
import { authRoutes, profileRoutes } from './profile'
import { resetPasswordRoutes } from './reset-password'
import { signInRoutes } from './sign-in'
import { signUpRoutes } from './sign-up'
import { subscriptionRoutes, subscriptionSection } from './subscriptions'
import { userRoutes } from './user'
import { phoneNumberRoutes, verificationRoutes } from './verification'
import { visitOf } from './visit'

/** The hosted sign-in page. The application opens it with or without a language. */
const signInPageRoutes = new Hono()
  .get('/', context => context.redirect(visitOf(context).linkTo('/')))
  .route('/:locale{[a-z][a-z]_[A-Z][A-Z]}', signInRoutes)
  .route('/:locale{[a-z][a-z]_[A-Z][A-Z]}/u/signup', signUpRoutes)
  .route('/:locale{[a-z][a-z]_[A-Z][A-Z]}/u/reset-password', resetPasswordRoutes)
  .route('/:locale{[a-z][a-z]_[A-Z][A-Z]}/u/bankid', bankIdRoutes)

/**
 * The routers know only the rest of their path, so the prefixes here complete it: '/login' in
 * biometricRoutes answers at /identity/biometric-auth/login. The legal texts are mounted twice, so
 * both host names in the path give the same pages.
 */
export const identity: Feature = {
  clinic: [subscriptionSection, membershipSection],
  belongings: { memberships: newMemberships },
  routes: new Hono()
    .route('/api/v2/auth', authRoutes)
    .route('/api/v2/user', userRoutes)
    .route('/api/v2/user/phone-number', phoneNumberRoutes)
    .route('/api/v2/verification', verificationRoutes)
    .route('/api/v2/payments/subscriptions', subscriptionRoutes)
    .route('/api/v2/partners', membershipRoutes)
    .route('/identity/user/profile', profileRoutes)
    .route('/identity/biometric-auth', biometricRoutes)
    .route('/sign-in', signInPageRoutes)
    .route('/web/legal.quilmar.example', legalTextRoutes)
    .route('/web/legal-staging.quilmar.example', legalTextRoutes),
}
