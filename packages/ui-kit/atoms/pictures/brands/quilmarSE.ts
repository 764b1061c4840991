export { brand } from './quilmar'
