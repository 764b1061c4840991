/*
 * Serves fixed legal texts as JSON, a title and one HTML paragraph, chosen by the language and
 * file name in the address. The route's pattern admits just two file names, so a test for one of
 * them settles both.
 */
import { Hono } from 'hono'
import { notFound } from '../refusal'

const texts = {
  'en-CA': {
    privacy: ['Privacy policy', 'We keep what you tell us about yourself and your pet, so that our vets can help.'],
    tos: ['Terms of service', 'Our vets advise on video. In an emergency go to the nearest clinic.'],
  },
  'fr-CA': {
    privacy: [
      'Politique de confidentialité',
      'Nous conservons ce que vous nous dites de vous et de votre animal, pour que nos vétérinaires puissent aider.',
    ],
    tos: [
      'Conditions d’utilisation',
      'Nos vétérinaires conseillent en vidéo. En cas d’urgence, allez à la clinique la plus proche.',
    ],
  },
} as const

/** Canada's legal texts, which the application draws itself: /web/legal.quilmar.example/124/en-CA/tos.json. */
export const legalTextRoutes = new Hono().get('/124/:language/:file{(privacy|tos)\\.json}', context => {
  // The match is exact: fr-CA finds its texts, while fr_CA or fr-ca gives undefined and ends in
  // the refusal below.
  const ofLanguage = Object.entries(texts).find(([language]) => language === context.req.param('language'))?.[1]
  if (!ofLanguage) throw notFound('language')
  const [title, text] = context.req.param('file') === 'tos.json' ? ofLanguage.tos : ofLanguage.privacy
  return context.json({ title, content: `<p>${text}</p>` })
})
