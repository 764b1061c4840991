/*
 * Shows the remote configuration values, each with a field for an override, and the stored
 * overrides above them. Typing changes a local draft only; "Save all overrides" writes the draft
 * to storage, from where the list at the top is fed. Deleting all overrides replaces the screen,
 * so that the draft and the values start afresh.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { EXPERIMENT_PREFIX } from '~/packages/analytics'
import { StackActions } from '~/packages/navigation'
import { remoteConfig } from '~/packages/platform/remote-config'
import { useMMKVOverrideRemoteConfigValues } from '~/packages/storage'
import { tw } from '~/packages/theme'
import { BasicFramedList } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemDivider, ListItemSwitch } from '~/packages/ui-kit/molecules'
import { DeveloperScreen } from '../developer-screen'
import { Field } from '../field'
import { formatVariableWithBreaks } from './key-breaks'
import { OverrideList } from './override-list'

/**
 * Each value is read as text whatever it stands for, so a number such as 8 appears as "8".
 */
const readValues = () => Object.entries(remoteConfig.getAll()).map(([key, value]) => ({ key, value: value.asString() }))

/** The values that the service sends for experiments and the like, and what a developer has put in their place. */
export const DeveloperMenuCheckRemoteConfig = () => {
  const navigation = useNavigation()
  const { overrideValuesObject, setOverrideValue, deleteAllOverrideValues } = useMMKVOverrideRemoteConfigValues()
  // The draft for all fields, keyed by variable and filled from storage at mount. Later changes in
  // storage do not reach it.
  const [typed, setTyped] = useState(overrideValuesObject)
  // Taken once per mount, so the rows stay put while someone types.
  const [values] = useState(readValues)
  const [onlyExperiments, setOnlyExperiments] = useState(false)
  // Narrows what is drawn and nothing else: text typed into a row that is now hidden stays in the
  // draft and is still saved.
  const shown = onlyExperiments ? values.filter(({ key }) => key.startsWith(EXPERIMENT_PREFIX)) : values

  const saveAll = () => {
    // An emptied field is skipped, so an override stored earlier under that key remains. Unchanged
    // overrides are simply written again.
    for (const [key, text] of Object.entries(typed)) if (text) setOverrideValue(key, text)
  }
  const deleteAll = () => {
    deleteAllOverrideValues()
    // Without the new mount the draft would still hold the deleted texts, and the next save would
    // write them back.
    navigation.dispatch(StackActions.replace('DeveloperMenuCheckRemoteConfig')) // reads everything again
  }

  return (
    <DeveloperScreen testID="DeveloperMenuCheckRemoteConfig" contentStyle="gap-3 pt-2">
      <OverrideList title="Override remote variables:" overrides={overrideValuesObject} onDeleteAll={deleteAll}>
        <Button testID="SaveAllOverrides" text="Save all overrides" onPress={saveAll} />
      </OverrideList>
      <ListItemDivider />
      <Typography type="h3" text="Actual remote variables:" />
      <ListItemSwitch
        testId="FilterOnlyExperiments"
        primaryLabel="Filter only experiments"
        value={onlyExperiments}
        onValueChange={setOnlyExperiments}
      />
      <BasicFramedList>
        {shown.map(({ key, value }) => (
          <View key={key} style={tw`gap-1 py-2`}>
            <Typography type="primary" text={`${formatVariableWithBreaks(key)}: `} />
            <Typography text={value} extraStyle="text-black-1" />
            <Typography text="Override value: " extraStyle="mt-1" />
            <Field
              testID={`RemoteConfig_${key}`}
              accessibilityLabel={`Override value: ${key}`}
              value={typed[key] ?? ''}
              onChangeText={text => setTyped({ ...typed, [key]: text })}
            />
          </View>
        ))}
      </BasicFramedList>
    </DeveloperScreen>
  )
}
