import type { ReactNode } from 'react'
import { CardWrapper } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { ListItemAction, type ListItemActionProps } from '~/packages/ui-kit/molecules'

interface EventCardProps {
  title: string
  pill?: ListItemActionProps['pill']
  /** Without it there is nothing to open, or not yet. */
  onPress?: () => void
  testID?: string
  /** Below the title, and read with it. */
  subtitle?: string
  children?: ReactNode
}

/** The card of one event in a case. */
export const EventCard = ({ title, subtitle, pill, onPress, testID, children }: EventCardProps) => (
  <CardWrapper
    testID={testID}
    animated
    entering={{ durationMs: 500, delayMs: 100 }}
    exiting={{ durationMs: 500 }}
    onPress={onPress}
    holdsButton
    additionalStyles="p-4"
  >
    <ListItemAction
      testID="CaseListItem"
      listItemParentResponsibleForYPadding
      childrenPosition="middle"
      primaryLabel={title}
      pill={pill}
      infoMode={!onPress}
      accessibilityLabel={`${title} of the case`}
      onPress={onPress}
    >
      {!!subtitle && <Typography text={subtitle} />}
    </ListItemAction>
    {children}
  </CardWrapper>
)

interface Props extends Omit<EventCardProps, 'children'> {
  subtitle: string
}

export const CaseDetailsItem = (props: Props) => <EventCard {...props} />
