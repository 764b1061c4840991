export { editionIcons } from './quilmar'
