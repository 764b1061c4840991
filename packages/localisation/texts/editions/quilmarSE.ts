export { editionTexts } from './quilmar'
