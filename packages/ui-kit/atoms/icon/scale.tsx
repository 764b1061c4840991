import { scaleLines, scaleOutline } from '../pictures/drawings/health-tools'
import type { Picture } from './picture'
import { symbol } from './symbol'

const Lines = symbol(scaleLines)
const Solid = symbol(scaleOutline)

/** In lines among the other icons, solid where it is the picture of a health tool. */
export const Scale: Picture = props => {
  const Form = (props.width ?? 0) > 56 ? Solid : Lines
  return <Form {...props} />
}
