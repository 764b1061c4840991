import { controls } from './controls'

export const editionIcons = { ...controls }
