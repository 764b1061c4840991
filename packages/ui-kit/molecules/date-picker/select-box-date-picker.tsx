import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { FIELD_FRAME, Icon, Typography } from '../../atoms'
import { SizedText } from '../../atoms/typography/sized-text'
import { DatePicker } from './date-picker'
import type { DateFieldProps } from './types'
import { useDateField } from './use-date-field'

export interface SelectBoxDatePickerProps extends DateFieldProps {
  /** The form's. It colours the box at once; the words follow when the picker was left without a date. */
  errorMessage?: string
  locale?: string
}

/** A date in a box, for forms. */
export const SelectBoxDatePicker = ({ errorMessage, locale, ...props }: SelectBoxDatePickerProps) => {
  const { text, isMissing, confirm, cancel } = useDateField(props)
  const hasError = isMissing || !!errorMessage

  return (
    <View style={tw`mt-2`}>
      <DatePicker
        {...props}
        testIDs={{ confirm: 'DatePickerConfirmButtonTestID', cancel: 'DatePickerCancelButtonTestID' }}
        locale={locale}
        accessibilityLabel={[props.title, text].filter(Boolean).join(', ')}
        onConfirm={confirm}
        onCancel={cancel}
      >
        <View style={tw`${FIELD_FRAME} px-3 ${hasError ? 'border-warning' : ''}`}>
          <View style={tw`flex-1 flex-row items-center justify-between`}>
            <Typography
              text={text}
              disabled={props.isDisabled}
              warning={isMissing}
              extraStyle={`text-base ${props.date && !props.isDisabled ? 'text-black-1' : ''}`}
            />
            <Icon icon="SelectBoxArrowIcon" size={16} fill={hasError ? colors.warning : colors.icon.default} />
          </View>
        </View>
      </DatePicker>
      {isMissing && !!errorMessage && (
        <SizedText style={tw`mt-1 text-tertiary font-regular text-warning`}>{errorMessage}</SizedText>
      )}
    </View>
  )
}
