import type { ReactElement } from 'react'
import { fetchedLater } from '../atoms'
import type { SectionFlashListProps } from './types'

type List = <Item>(props: SectionFlashListProps<Item>) => ReactElement

/** A list of any length under titles that stay at its top. */
export const SectionFlashList = fetchedLater(
  async () => (await import('./recycling-list')).RecyclingList,
) as unknown as List
