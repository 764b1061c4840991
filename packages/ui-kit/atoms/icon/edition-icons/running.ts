// Stands for the set of the edition that is being built, as editions/running.ts does.
export { editionIcons } from './quilmar'
