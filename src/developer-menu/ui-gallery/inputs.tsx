/*
 * Shows the kit's input components with sample values. The plain text inputs share one
 * react-hook-form control, while the list inputs and the switch get their value and setter from
 * local state. Other examples have constant props and hold no state here. Disabled variants stand
 * in an Example of their own that is marked as disabled too.
 */
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { BasicFramedList } from '~/packages/ui-kit'
import { TextInput } from '~/packages/ui-kit/atoms'
import {
  Button,
  Checkbox,
  CheckboxRow,
  ListItemInput,
  ListItemSelect,
  ListItemSwitch,
  ListItemTextArea,
} from '~/packages/ui-kit/molecules'
import { Example } from './example'

export const TextInputExamples = () => {
  // The town starts empty, so pressing Check without typing breaks its required rule and brings up
  // the message. The other two fields start filled and carry no rules. The submit handler does
  // nothing, because only the validation that runs before it matters here.
  const { control, handleSubmit } = useForm({ defaultValues: { town: '', code: 'ABC', password: 'secret' } })
  return (
    <Example>
      <TextInput control={control} name="town" placeholder="Town" rules={{ required: 'Where do you live?' }} />
      <TextInput control={control} name="code" aria-label="Code" modifyValue={text => text.toUpperCase()} />
      <TextInput control={control} name="password" aria-label="Password" isPassword />
      <Button text="Check" onPress={handleSubmit(() => undefined)} extraContainerStyle="mt-4" />
    </Example>
  )
}

export const ListItemInputExamples = () => {
  // Kept as text, not as a number, so that a half-typed value such as "12." survives until the
  // next digit.
  const [weight, setWeight] = useState('12.4')
  return (
    <>
      <Example>
        <ListItemInput label="Weight" suffix="kg" value={weight} onChangeText={setWeight} />
        <ListItemInput label="Chip" placeholder="15 digits" error />
      </Example>
      <Example isDisabled>
        <ListItemInput label="Customer" value="4711" disabled />
      </Example>
    </>
  )
}

/**
 * A selection refers to value, not to label: the initial value 'metric' belongs to the entry that
 * reads 'kg'.
 */
const units = [
  { label: 'lb', value: 'imperial' },
  { label: 'kg', value: 'metric' },
]

export const ListItemSelectExamples = () => (
  <>
    <Example>
      <ListItemSelect accessibilityLabel="Unit" items={units} initialValue="metric" />
    </Example>
    <Example isDisabled>
      <ListItemSelect
        accessibilityLabel="Fixed unit"
        testID="Disabled"
        items={units}
        initialValue="metric"
        isDisabled
      />
    </Example>
  </>
)

/**
 * The limit of 20 characters is low enough to be reached with a few words. The object given to
 * isRequired carries the message for a missing answer.
 */
export const ListItemTextAreaExamples = () => (
  <>
    <Example>
      <ListItemTextArea primaryLabel="What happened?" maxLength={20} isRequired={{ message: 'Please tell the vet' }} />
    </Example>
    <Example>
      <ListItemTextArea primaryLabel="Comment" hint="Anything else" withBorder withEditIcon={false} />
    </Example>
  </>
)

export const ListItemSwitchExamples = () => {
  // Drives the first switch alone. The disabled one has the constant value false, so a call to the
  // setter they share could only ever move the first.
  const [isOn, setIsOn] = useState(true)
  return (
    <>
      <Example>
        <ListItemSwitch
          testId="Messages"
          primaryLabel="Messages"
          secondaryLabel="When the vet is ready, and when the journal is there"
          value={isOn}
          onValueChange={setIsOn}
        />
      </Example>
      <Example isDisabled>
        <ListItemSwitch testId="Fixed" primaryLabel="Fixed" value={false} onValueChange={setIsOn} disabled />
      </Example>
    </>
  )
}

/**
 * The two rows in the frame take isChecked from constants and their handlers do nothing, so a
 * press leaves the values given here as they are.
 */
export const CheckboxExamples = () => (
  <>
    <Example>
      <Checkbox text="The vet listened" testID="Checkbox" />
      <Checkbox text="The vet explained everything" checked />
      <Checkbox text="The details are right" warning />
    </Example>
    <Example>
      <BasicFramedList yMarginActive={false}>
        <CheckboxRow text="Bad breath" isChecked onPress={() => undefined} />
        <CheckboxRow text="Bleeding from the mouth" isChecked={false} onPress={() => undefined} />
      </BasicFramedList>
    </Example>
    <Example isDisabled>
      <Checkbox text="Not now" checked disabled />
    </Example>
  </>
)
