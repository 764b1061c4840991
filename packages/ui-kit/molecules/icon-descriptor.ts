import type { ComponentProps } from 'react'
import type { Icon } from '../atoms'

/** The icon of a row. */
export type IconDescriptor = Pick<ComponentProps<typeof Icon>, 'icon' | 'size' | 'fill' | 'testID'>
