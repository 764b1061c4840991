import { brand } from '~/packages/ui-kit/atoms/pictures/brands/running'
import { FittedDrawing, type FittedProps } from './fitted-drawing'

/** The edition's logo at the top of the first screen. */
export const WelcomeLogo = (props: FittedProps) => <FittedDrawing {...props} drawing={brand.welcomeLogo} />
