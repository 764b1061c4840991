export { fontFiles } from './quilmar'
