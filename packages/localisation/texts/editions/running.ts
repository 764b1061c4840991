// Stands for the texts of the edition that is being built, as editions/running.ts does.
export { editionTexts } from './quilmar'
