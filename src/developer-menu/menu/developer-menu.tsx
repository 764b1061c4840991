import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { ListItemAction, ListItemDivider, ListItemSwitch } from '~/packages/ui-kit/molecules'
import type { DeveloperMenuItem } from './developer-menu-item'
import { useMenuEntries } from './use-menu-entries'

const MenuRow = ({ title, testID, infoMode, isToggle, toggleValue = false, onPress }: DeveloperMenuItem) => {
  const dispatch = useDispatch()
  return isToggle ? (
    <ListItemSwitch
      testId={testID}
      primaryLabel={title}
      value={toggleValue}
      onValueChange={isOn => void onPress({ dispatch }, isOn)}
    />
  ) : (
    <ListItemAction
      testID={testID}
      primaryLabel={title}
      infoMode={infoMode === true}
      onPress={() => void onPress({ dispatch })}
    />
  )
}

/** The tools of development builds. */
export const DeveloperMenu = () => {
  const { bottom, left, right } = useSafeAreaInsets()
  const entries = useMenuEntries()

  return (
    <View testID="DeveloperMenuScreen" style={[tw`flex-1 bg-main`, { paddingLeft: left, paddingRight: right }]}>
      <ScrollView
        testID="DeveloperMenuScrollView"
        contentContainerStyle={[tw`${COLUMN} px-5`, { paddingBottom: bottom + 40 }]}
      >
        {entries.map((entry, index) =>
          'type' in entry ? <ListItemDivider key={index} /> : <MenuRow key={entry.title} {...entry} />,
        )}
      </ScrollView>
    </View>
  )
}
