import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { Icon, Typography } from '../../atoms'
import { SizedText } from '../../atoms/typography/sized-text'
import { byRowState } from '../row-state'
import { DatePicker } from './date-picker'
import type { DateFieldProps } from './types'
import { useDateField } from './use-date-field'

export interface ListItemDatePickerProps extends DateFieldProps {
  primaryLabel?: string
}

/** A row that shows a date and lets the owner pick another. */
export const ListItemDatePicker = ({ primaryLabel, testID = 'DatePicker', ...props }: ListItemDatePickerProps) => {
  const { i18n } = useTranslation()
  const { text, isMissing, confirm, cancel } = useDateField(props)
  const { isDisabled } = props
  const inState = byRowState({ isDisabled, isWarning: isMissing })

  return (
    <DatePicker
      {...props}
      testID={testID}
      testIDs={{ confirm: 'DatePickerConfirmButton', cancel: 'DatePickerCancelButtonTestID' }}
      locale={i18n.language}
      accessibilityLabel={[primaryLabel, text].filter(Boolean).join(', ')}
      onConfirm={confirm}
      onCancel={cancel}
    >
      <View style={tw`min-h-11 flex-row items-center justify-between py-2.5`}>
        <View style={tw`shrink flex-row items-center`}>
          <Typography type="primary" text={primaryLabel} disabled={isDisabled} warning={isMissing} />
        </View>
        <View style={tw`flex-1 flex-row items-center`}>
          <SizedText
            style={tw`my-2 flex-1 py-0 pl-6 text-right text-input font-regular
              ${inState('text-disabled', 'text-warning', 'text-typography-primary')}`}
          >
            {text}
          </SizedText>
          <View style={tw`ml-2`}>
            <Icon
              icon="ChevronDownIcon"
              size={24}
              fill={inState(colors.black[3], colors.warning, colors.icon.default)}
            />
          </View>
        </View>
      </View>
    </DatePicker>
  )
}
