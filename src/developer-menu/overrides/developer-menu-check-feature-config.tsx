/*
 * Shows the feature configuration as searchable, editable rows, with a card of the current
 * overrides above them. The search text lives in a small form and goes into useFeatureConfig,
 * which returns the rows, the overrides and the functions that change them. A change in a row
 * calls override with the key and the new value, and both the card and the row then draw from the
 * same overrides object. Lists and objects can only be looked at, in an alert.
 */
import { useForm, useWatch } from 'react-hook-form'
import { View } from 'react-native'
import { showAlert } from '~/packages/platform/system-alert'
import { tw } from '~/packages/theme'
import { BasicFramedList, CardWrapper } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemDivider, LookupField } from '~/packages/ui-kit/molecules'
import { DeveloperScreen } from '../developer-screen'
import { ConfigBlock } from './config-block'
import type { ConfigValueType } from './flatten-config'
import { formatConfigKeyWithBreaks } from './key-breaks'
import { RoundButton } from './round-button'
import { useFeatureConfig } from './use-feature-config'

/**
 * Called for lists and objects, whose row shows just a summary. JSON makes the content readable: a
 * list of a and b appears as ["a","b"].
 */
const showValue = (key: string, value: unknown, type: ConfigValueType) =>
  showAlert(
    `Config: ${key}`,
    `Current ${type} value: ${JSON.stringify(value)}\n\nThis value type is not editable through this interface.`,
    [{ text: 'OK' }],
  )

/** All switches and variants of the edition, and what a developer has put in their place. */
export const DeveloperMenuCheckFeatureConfig = () => {
  // The empty default makes search a string from the first render, and it is what the cancel
  // button resets the field to.
  const { control, resetField } = useForm({ defaultValues: { search: '' } })
  const search = useWatch({ control, name: 'search' })
  // Below, a row shows its override if there is one and its own value otherwise. The test is for
  // null or undefined, so an override of false, 0 or an empty text still wins over an own value of
  // true. The "(overridden)" mark depends on the key being present, not on a difference: true
  // flipped to false and back to true stays marked until it is reset.
  const { rows, overrides, override, reset, resetAll } = useFeatureConfig(search)

  return (
    <DeveloperScreen testID="DeveloperMenuCheckFeatureConfig" contentStyle="gap-3 pt-2">
      <Typography type="h3" text="Override feature configurations:" />
      <FeatureOverrides overrides={overrides} onReset={reset} onResetAll={resetAll} />

      <Typography type="h3" text="All feature configurations:" extraStyle="mt-3" />
      <View style={tw`-mt-2`}>
        <LookupField
          testID="FeatureConfigSearch"
          control={control}
          name="search"
          placeholder="Type to filter configs..."
          autoCapitalize="none"
          enableCancel={search !== ''}
          onCancelPress={() => resetField('search')}
        />
      </View>
      {rows.length > 0 && (
        <BasicFramedList
          yMarginActive={false}
          DividerComponent={<ListItemDivider marginLeftOverride={0} marginRightOverride={0} extraStyle="my-0" />}
        >
          {rows.map(({ key, value, type, options }) => (
            <ConfigBlock
              key={key}
              configKey={key}
              value={overrides[key] ?? value}
              type={type}
              isOverridden={overrides[key] !== undefined}
              predefinedOptions={options}
              onBooleanToggle={override}
              onValueEdit={override}
              onComplexTypePress={showValue}
              onResetOverride={reset}
              testId={`FeatureConfig_${key}`}
            />
          ))}
        </BasicFramedList>
      )}
    </DeveloperScreen>
  )
}

interface OverridesProps {
  /**
   * Derived from the hook, so the card follows when the type of the overrides changes.
   */
  overrides: ReturnType<typeof useFeatureConfig>['overrides']
  onReset: (key: string) => void
  onResetAll: () => void
}

const FeatureOverrides = ({ overrides, onReset, onResetAll }: OverridesProps) => {
  // Drawn from the overrides and not from the rows. Values pass through String, so false is
  // printed as "false". The button that deletes everything appears only when there is an entry to
  // delete.
  const entries = Object.entries(overrides)
  return (
    <CardWrapper additionalStyles="gap-4 p-4">
      {entries.length === 0 && <Typography text="No override values" extraStyle="text-black-1" />}
      {entries.map(([key, value]) => (
        <View key={key} style={tw`flex-row items-center gap-4`}>
          <View style={tw`flex-1`}>
            <Typography type="primary" text={formatConfigKeyWithBreaks(key)} />
            <Typography text={String(value)} extraStyle="text-black-1" />
          </View>
          <RoundButton icon="CancelIcon" label={`Delete the override of ${key}`} onPress={() => onReset(key)} />
        </View>
      ))}
      {entries.length > 0 && <Button type="secondary" danger text="Delete all overrides" onPress={onResetAll} />}
    </CardWrapper>
  )
}
