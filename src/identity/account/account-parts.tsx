import type { ReactNode } from 'react'
import { Typography } from '~/packages/ui-kit/atoms'
import { ListItemDivider } from '~/packages/ui-kit/molecules'

/** Reaches to the edges of the column. */
export const AccountDivider = () => <ListItemDivider marginLeftOverride={-20} marginRightOverride={-20} />

interface Props {
  title: string
  children: ReactNode
}

/** Rows of the account under a small heading, up to a line. */
export const AccountSection = ({ title, children }: Props) => (
  <>
    <Typography text={title} extraStyle="mt-3" />
    {children}
    <AccountDivider />
  </>
)
