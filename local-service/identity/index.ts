import { Hono } from 'hono'
import { bankIdRoutes } from './bank-id'
import { resetPasswordRoutes } from './reset-password'
import { signInRoutes } from './sign-in'
import { signUpRoutes } from './sign-up'
import { visitOf } from './visit'

export { biometricRoutes } from './biometrics'
export { authRoutes, profileRoutes } from './profile'

/** The hosted sign-in page. The application opens it with or without a language. */
export const signInPageRoutes = new Hono()
  .get('/', context => context.redirect(visitOf(context).linkTo('/')))
  .route('/:locale{[a-z][a-z]_[A-Z][A-Z]}', signInRoutes)
  .route('/:locale{[a-z][a-z]_[A-Z][A-Z]}/u/signup', signUpRoutes)
  .route('/:locale{[a-z][a-z]_[A-Z][A-Z]}/u/reset-password', resetPasswordRoutes)
  .route('/:locale{[a-z][a-z]_[A-Z][A-Z]}/u/bankid', bankIdRoutes)
