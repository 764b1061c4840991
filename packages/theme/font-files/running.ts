// Stands for the fonts of the edition that is being built, as editions/running.ts does.
export { fontFiles } from './quilmar'
