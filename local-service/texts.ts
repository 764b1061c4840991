import { Hono } from 'hono'
import { notFound } from './refusal'

type Texts = { [key: string]: string | Texts }

const editions = ['quilmar', 'grelland', 'wenlo', 'rozozedoz']
const languages = ['da_DK', 'de_DE', 'en_CA', 'en_UK', 'en_US', 'fi_FI', 'fr_CA', 'nb_NO', 'sv_SE']

const tooLarge = (caption: string): Texts => ({
  components: { media: { upload_photo_file_too_large_caption: caption } },
})

/** Texts that were bettered after the last release, by the name of their file. All other files are empty. */
const improved: Record<string, Texts> = {
  quilmar_en_UK: tooLarge('This photo is too large to upload. Please choose a smaller one.'),
  quilmar_sv_SE: tooLarge('Bilden är för stor att ladda upp. Välj en mindre.'),
  quilmar_de_DE: tooLarge('Dieses Foto ist zu groß zum Hochladen. Bitte wähle ein kleineres.'),
  wenlo_en_CA: tooLarge('This photo is too large to upload. Please choose a smaller one.'),
  wenlo_fr_CA: tooLarge('Cette photo est trop volumineuse. Veuillez en choisir une plus petite.'),
}

/** The text files that the application fetches while it runs: one for each edition and language. */
export const textRoutes = new Hono().get('/:file{.+\\.json}', context => {
  const file = context.req.param('file').replace('.json', '')
  if (!editions.some(edition => languages.some(language => file === `${edition}_${language}`)))
    throw notFound('text file')
  return context.json(improved[file] ?? {})
})
