import { colors } from '~/packages/theme'
import { ListItemAction, type ListItemActionProps } from '~/packages/ui-kit/molecules'

const downArrow = { icon: 'ChevronDownIcon', size: 24, fill: colors.icon.default }

type Props = Omit<ListItemActionProps, 'icon' | 'iconOnRight'> & { iconTestID?: string }

/** A row that opens a choice in place of a screen. */
export const ChoiceRow = ({ iconTestID, ...row }: Props) => (
  <ListItemAction {...row} valueStyle="text-black-1" icon={{ ...downArrow, testID: iconTestID }} iconOnRight />
)
