/*
 * Lists overrides as "key: value" lines in a card, with a button to delete them all and room for
 * more buttons.
 */
import type { ReactNode } from 'react'
import { CardWrapper } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { formatVariableWithBreaks } from './key-breaks'

interface Props {
  title: string
  overrides: Record<string, string | undefined>
  onDeleteAll: () => void
  /** Further buttons. */
  children?: ReactNode
}

/** What stands in place of the build's or the service's values. */
export const OverrideList = ({ title, overrides, onDeleteAll, children }: Props) => {
  // Each line contains its key, which keeps the lines distinct, and they double as React keys.
  // With no overrides, a single placeholder line takes their place.
  const lines = Object.entries(overrides).map(([key, value]) => `${formatVariableWithBreaks(key)}: ${value}`)
  return (
    <>
      <Typography type="h3" text={title} />
      <CardWrapper additionalStyles="gap-3 p-4">
        {(lines.length ? lines : ['No override values']).map(line => (
          <Typography key={line} text={line} extraStyle="text-black-1" />
        ))}
        <Button type="secondary" danger text="Delete all overrides" onPress={onDeleteAll} />
        {children}
      </CardWrapper>
    </>
  )
}
