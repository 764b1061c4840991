import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { Icon, Touchable, Typography } from '../atoms'

interface Props {
  text?: string
  onPress?: () => void
  /** Where one of the results stays chosen. */
  selected?: boolean
  testID?: string
}

/** One of the results of a search. */
export const ListItemLookupResult = ({ text = '', onPress, selected, testID = '' }: Props) => (
  <Touchable
    testID={testID}
    accessibilityRole="button"
    aria-selected={selected}
    activeOpacity={0.8}
    onPress={onPress}
    style={tw`min-h-11 flex-row items-center justify-between px-2 py-1`}
  >
    <View style={tw`shrink`}>
      <Typography text={text} extraStyle="text-black-1" testID={`${testID}-text`} />
    </View>
    {selected && (
      <View style={tw`ml-2`}>
        <Icon icon="CheckMarkIcon" size={24} fill={colors.icon.default} testID={`${testID}-selectedIcon`} />
      </View>
    )}
  </Touchable>
)
