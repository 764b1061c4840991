import type { ReactNode } from 'react'
import { CardWrapper } from '~/packages/ui-kit'

interface Props {
  children: ReactNode
  /** The content reaches to the edges of the card. */
  fill?: boolean
  /** A background class in place of "bg-light". */
  backgroundColorOverride?: string
}

/** The card that a pet stands on. */
export const AnimalListItemBackground = ({ children, fill = false, backgroundColorOverride }: Props) => (
  <CardWrapper backgroundColorOverride={backgroundColorOverride} additionalStyles={fill ? '' : 'px-4 py-3'}>
    {children}
  </CardWrapper>
)
