import type { ReactNode } from 'react'
import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { BasicFramedList } from '~/packages/ui-kit'
import { ListItemAction, ListItemDivider, type ListItemActionProps } from '~/packages/ui-kit/molecules'

interface Props extends Pick<ListItemActionProps, 'secondaryLabel' | 'pill'> {
  title: string
  /** Without it the section can only be read. */
  onEdit?: () => void
  /** Of the header. */
  testID: string
  children?: ReactNode
}

/** A block of the pet's profile: its header leads to where the facts below are changed. */
export const ProfileSection = ({ title, onEdit, children, ...header }: Props) => (
  <BasicFramedList withDivider={false}>
    <ListItemAction
      {...header}
      primaryLabel={title}
      infoMode
      onPress={onEdit}
      icon={onEdit && { icon: 'EditIcon', size: 24, fill: colors.icon.default }}
      iconOnRight
    />
    {children && <ListItemDivider />}
    {children}
  </BasicFramedList>
)

/** Lower than a row that can be pressed. */
export const ProfileFact = ({ label, value }: { label: string; value?: string | null }) => (
  <View style={tw`-my-1`}>
    <ListItemAction infoMode secondaryLabel={label} value={value} valueStyle="text-black-1" />
  </View>
)
