import { Hono } from 'hono'
import { oneOf, readBody, readFields } from '../fields'
import { signedIn, type SignedIn } from '../owners'

const languages = ['da_DK', 'de_DE', 'en_CA', 'en_GB', 'en_US', 'fi_FI', 'fr_CA', 'nb_NO', 'sv_SE']

/** The application tells that the owner is through; this service has nothing left to prepare for them. */
export const authRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .post('/post-auth', context => context.json({ data: null }))
  .post('/post-register', context => context.json({ data: null }))

export const profileRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/', context => context.json({ language: context.get('owner').language }))
  .put('/', async context => {
    const owner = context.get('owner')
    Object.assign(owner, readFields(await readBody(context), { language: oneOf(languages) }))
    return context.json({ language: owner.language })
  })
