/*
 * Shows the two date pickers, each example with a date of its own that starts unset and is filled
 * by onConfirm.
 */
import { useState } from 'react'
import { ListItemDatePicker, SelectBoxDatePicker } from '~/packages/ui-kit/molecules'
import { Example } from './example'

export const ListItemDatePickerExamples = () => {
  const [date, setDate] = useState<Date>()
  return (
    <Example>
      <ListItemDatePicker primaryLabel="Born" placeholder="Choose" date={date} onConfirm={setDate} />
    </Example>
  )
}

export const SelectBoxDatePickerExamples = () => {
  // While no date is set, the error message shows; the first confirmed date removes it. Months
  // count from 0, so the fixed date below is 20 December 2022 and the range begins on 1 January
  // 1900.
  const [date, setDate] = useState<Date>()
  return (
    <>
      <Example>
        <SelectBoxDatePicker
          testID="BirthDate"
          title="Date of birth"
          placeholder="Date of birth"
          errorMessage={date ? undefined : 'Please choose a date'}
          isRequired
          minimumDate={new Date(1900, 0, 1)}
          maximumDate={new Date()}
          date={date}
          onConfirm={setDate}
        />
      </Example>
      <Example isDisabled>
        <SelectBoxDatePicker title="Fixed date" date={new Date(2022, 11, 20)} onConfirm={setDate} isDisabled />
      </Example>
    </>
  )
}
