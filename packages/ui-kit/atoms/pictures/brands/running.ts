// Stands for the brand of the edition that is being built, as editions/running.ts does.
export { brand } from './quilmar'
