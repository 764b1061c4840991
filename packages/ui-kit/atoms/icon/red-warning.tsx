import { colors } from '~/packages/theme'
import { warningFill } from './glyphs'
import type { Picture } from './picture'
import { symbol } from './symbol'

const Warning = symbol(warningFill, 80)

/** Red, whatever colour it is asked for. */
export const RedWarning: Picture = props => <Warning {...props} fill={colors.warning} />
