import type { Context } from 'hono'
import { countryIds } from '../countries'
import { wordsFor } from '../languages'
import { findLook } from './looks'
import { signInWords } from './sign-in-words'

/** Who looks at the page: the application says it in the address, and every link inside the page keeps it. */
export const visitOf = (context: Context) => {
  const { source, market, signup } = context.req.query()
  const { edition, look, ...home } = findLook(source)
  const language = context.req.param('locale') ?? home.language
  const countryId = countryIds.find(id => id === Number(market)) ?? home.countryId
  const { pathname, search } = new URL(context.req.url)
  const [sandbox] = pathname.split('/sign-in')
  return {
    edition,
    look,
    language,
    countryId,
    /** The visitor pressed "Sign up", so that page comes first. */
    beginsWithSignUp: signup === 'true',
    words: wordsFor(signInWords, language),
    linkTo: (path: string) => `${sandbox}/sign-in/${language}${path}${search}`,
  }
}

export type Visit = ReturnType<typeof visitOf>
