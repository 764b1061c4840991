/*
 * Shows the text, lookup, radio, select and measurement inputs of the UI kit. Apart from the radio
 * buttons, the fields are bound by name to a form that each example creates for itself, so
 * examples do not affect one another. The Check buttons submit with an empty callback: their use
 * is to run the validation and bring up its messages.
 */
import { useState } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { HeightInput, SelectBox, WeightInput } from '~/packages/ui-kit'
import { Button, ListItemAction, LookupField, RadioButton, TextField } from '~/packages/ui-kit/molecules'
import { Example } from './example'

export const TextFieldExamples = () => {
  const { control, handleSubmit } = useForm({ defaultValues: { name: '', owner: 'Kim' } })
  return (
    <>
      <Example>
        <TextField
          control={control}
          name="name"
          title="Name"
          label="As in the passport"
          icon="InfoIcon"
          placeholder="Bella"
          isRequired
        />
        <Button text="Check" onPress={handleSubmit(() => undefined)} extraContainerStyle="mt-4" />
      </Example>
      <Example isDisabled>
        <TextField control={control} name="owner" title="Owner" isDisabled />
      </Example>
    </>
  )
}

export const LookupFieldExamples = () => {
  // The street starts filled so that the loading state is seen together with a text.
  const { control, resetField } = useForm({ defaultValues: { breed: '', street: 'Storgata' } })
  // Watching the value renders the example again on each change, so cancelling is offered only
  // while there is text. resetField returns to the default '', which withdraws it.
  const breed = useWatch({ control, name: 'breed' })
  return (
    <Example>
      <LookupField
        testID="BreedSearch"
        control={control}
        name="breed"
        placeholder="Start typing a breed name"
        enableCancel={breed !== ''}
        onCancelPress={() => resetField('breed')}
      />
      <LookupField testID="StreetSearch" control={control} name="street" accessibilityLabel="Street" isLoading />
    </Example>
  )
}

/**
 * The checked state is fixed by props and no handler is given, so a press selects nothing here.
 */
export const RadioButtonExamples = () => (
  <>
    <Example>
      <View style={tw`gap-4`}>
        <RadioButton text="Every week" checked />
        <RadioButton text="Jeden Monat, am Tag, an dem das letzte Gewicht eingetragen wurde" />
      </View>
    </Example>
    <Example isDisabled>
      <RadioButton text="Never" checked disabled />
    </Example>
  </>
)

const countries = ['Danmark', 'Deutschland', 'Norge', 'Suomi', 'Sverige', 'United Kingdom']

/**
 * The country list is filtered by the caller, not by the select box. Both sides are lowercased and
 * a match may lie anywhere, so "mark" finds Danmark, and an empty search keeps all six.
 * handleSelection receives the country's name.
 */
export const SelectBoxExamples = () => {
  // The province starts empty and has a required rule, so Check fails with "Where do you live?"
  // until one is set.
  const { control, handleSubmit } = useForm({ defaultValues: { country: 'Norge', province: '', fixed: 'Ontario' } })
  return (
    <>
      <Example>
        <SelectBox
          testID="Country"
          control={control}
          inputName="country"
          title="Country"
          dialogTitle="Country"
          placeholder="Search"
          enableSearch
        >
          {({ searchQuery, handleSelection }) =>
            countries
              .filter(country => country.toLowerCase().includes(searchQuery.toLowerCase()))
              .map(country => (
                <ListItemAction
                  key={country}
                  testID={country}
                  primaryLabel={country}
                  onPress={() => handleSelection(country)}
                />
              ))
          }
        </SelectBox>
        <SelectBox
          control={control}
          inputName="province"
          title="Province"
          placeholder="Choose"
          rules={{ required: 'Where do you live?' }}
        />
        <Button text="Check" onPress={handleSubmit(() => undefined)} extraContainerStyle="mt-4" />
      </Example>
      <Example isDisabled>
        <SelectBox control={control} inputName="fixed" title="Fixed" isDisabled />
      </Example>
    </>
  )
}

export const HeightInputExamples = () => {
  const { control } = useForm({ defaultValues: { height: '' } })
  return (
    <Example>
      <HeightInput control={control} fieldName="height" heightUnit="cm" accessibilityLabel="Height" />
    </Example>
  )
}

export const WeightInputExamples = () => {
  // The first and third inputs share this control and field name and therefore one value: a weight
  // typed into one appears in the other.
  const { control } = useForm({ defaultValues: { weight: '' } })
  // This form gets its error from outside through the errors option, so the message is there
  // without any validation having run. It needs its own control to keep the error away from the
  // other two inputs.
  const wrong = useForm({
    defaultValues: { weight: '-5' },
    errors: { weight: { type: 'custom', message: 'Weight cannot be negative. Please enter a valid positive number.' } },
  })
  // Only the third input follows this unit. Its callback reports a measurement system, so 'metric'
  // becomes kg and anything else lb.
  const [unit, setUnit] = useState('kg')
  // as const keeps 'weight' a literal type, as a field name of the form has to be. The second
  // input sets control after the spread, which replaces the one given here.
  const field = { control, fieldName: 'weight', placeholder: '0.00', accessibilityLabel: 'Weight' } as const
  return (
    <Example>
      <WeightInput {...field} weightUnit="kg" />
      <WeightInput {...field} control={wrong.control} weightUnit="kg" />
      <WeightInput
        {...field}
        weightUnit={unit}
        selectableUnit
        setMeasurementSystem={system => setUnit(system === 'metric' ? 'kg' : 'lb')}
      />
    </Example>
  )
}
