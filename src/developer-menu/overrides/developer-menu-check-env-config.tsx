/*
 * Lists the build's configuration by name beneath the overrides stored for it. The rows are a
 * snapshot taken at mount, while the overrides come from a storage hook. A press on an editable
 * row opens the sheet that stores an override, and that sheet replaces this screen afterwards,
 * just as deleting all overrides does here.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { Config } from '~/packages/constants'
import { StackActions } from '~/packages/navigation'
import { useMMKVOverrideEnvironmentConfigValues } from '~/packages/storage'
import { BasicFramedList } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { ListItemDivider } from '~/packages/ui-kit/molecules'
import { DeveloperScreen } from '../developer-screen'
import { EditableEnvItem } from './editable-env-item'
import { OverrideList } from './override-list'

/**
 * The getConstants entry is dropped because it is not a configuration value. Sorting makes a copy,
 * ordered by the locale's rules.
 */
const readConfig = () =>
  Object.entries(Config)
    .filter(([key]) => key !== 'getConstants')
    .toSorted(([one], [other]) => one.localeCompare(other))

/** The build's configuration, and what a developer has put in its place. */
export const DeveloperMenuCheckEnvConfig = () => {
  const navigation = useNavigation()
  const { overrideValuesObject, deleteAllOverrideValues } = useMMKVOverrideEnvironmentConfigValues()
  // The function itself is passed, so it runs on mount and not on later renders.
  const [rows] = useState(readConfig)

  const deleteAll = () => {
    deleteAllOverrideValues()
    // Replacing gives a new mount and so a new snapshot, without adding a screen to go back to.
    navigation.dispatch(StackActions.replace('DeveloperMenuCheckEnvConfig')) // reads everything again
  }

  return (
    <DeveloperScreen testID="DeveloperMenuCheckEnvConfig" contentStyle="gap-3 pt-2">
      <OverrideList title="Override environment variables:" overrides={overrideValuesObject} onDeleteAll={deleteAll} />
      <ListItemDivider />
      <Typography type="h3" text="Actual environment variables:" />
      <BasicFramedList>
        {rows.map(([key, value]) => (
          <EditableEnvItem key={key} label={key} value={value ?? ''} />
        ))}
      </BasicFramedList>
    </DeveloperScreen>
  )
}
