import { baseIcons } from './base-icons'
import { editionIcons } from '~/packages/ui-kit/atoms/icon/edition-icons/running'
import type { Picture } from './picture'

/** Every picture by its name. The edition's own replace those that all editions share. */
export const iconRegistry: Readonly<Record<string, Picture | undefined>> = { ...baseIcons, ...editionIcons }
