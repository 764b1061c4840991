import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { Icon, Touchable, Typography } from '../atoms'

interface Props {
  text?: string
  onPress?: () => void
  selected?: boolean
  testID?: string
}

/** One of the results of a search. */
export const ListItemLookupResult = ({ text = '', onPress, selected = false, testID = '' }: Props) => (
  <Touchable
    testID={testID}
    accessibilityRole="radio"
    aria-checked={selected}
    activeOpacity={0.8}
    onPress={onPress}
    style={tw`min-h-11 flex-row items-center justify-between px-2 py-1`}
  >
    <View style={tw`shrink`}>
      <Typography text={text} numberOfLines={2} extraStyle="text-black-1" testID={`${testID}-text`} />
    </View>
    {selected && (
      <View style={tw`ml-2`}>
        <Icon icon="CheckMarkIcon" size={24} fill={colors.icon.default} testID={`${testID}-selectedIcon`} />
      </View>
    )}
  </Touchable>
)
