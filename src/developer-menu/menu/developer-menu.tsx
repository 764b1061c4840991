/*
 * Draws the developer menu from the list that `useMenuEntries` returns. Each entry becomes a
 * divider, a switch or a pressable row, and a row's `onPress` receives the store's `dispatch`, so
 * the items themselves need no hook to reach the store.
 */
import { useDispatch } from 'react-redux'
import { ListItemAction, ListItemDivider, ListItemSwitch } from '~/packages/ui-kit/molecules'
import { DeveloperScreen } from '../developer-screen'
import type { DeveloperMenuItem } from './developer-menu-item'
import { useMenuEntries } from './use-menu-entries'

/**
 * Only a switch passes `isOn`. The result of `onPress` is dropped, promises included, so an item
 * has to report its own failures.
 */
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
  // An entry with a `type` field is taken for a divider. Dividers have no title, so their index is
  // the key.
  const entries = useMenuEntries()
  return (
    <DeveloperScreen>
      {entries.map((entry, index) =>
        'type' in entry ? <ListItemDivider key={index} /> : <MenuRow key={entry.title} {...entry} />,
      )}
    </DeveloperScreen>
  )
}
