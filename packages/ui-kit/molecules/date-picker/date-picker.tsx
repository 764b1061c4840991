import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useState } from 'react'
import { Platform } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { Touchable } from '../../atoms'
import { WheelSheet } from '../wheel-sheet'
import type { DatePickerProps } from './types'

/** The wheels turn to the nearest day that they offer, but tell of it only when the owner turns them too. */
const withinLimits = (date: Date, earliest = date, latest = date) => {
  if (date < earliest) return earliest
  return date > latest ? latest : date
}

/** The phone's own wheels: in a dialog on Android, at the bottom of the screen on the iPhone. */
export const DatePicker = ({
  date,
  minimumDate,
  maximumDate,
  title,
  locale,
  isDisabled,
  accessibilityLabel,
  testID,
  testIDs,
  onConfirm,
  onCancel,
  children,
}: DatePickerProps) => {
  const { t } = useTranslation()
  const [wheelDate, setWheelDate] = useState<Date>() // the iPhone's sheet is open while there is one
  const limits = { minimumDate, maximumDate }

  const open = () => {
    const value = withinLimits(date ?? new Date(), minimumDate, maximumDate)
    if (Platform.OS === 'ios') return setWheelDate(value)
    DateTimePickerAndroid.open({
      mode: 'date',
      display: 'spinner',
      value,
      ...limits,
      onValueChange: (_event, picked) => onConfirm(picked),
      onDismiss: onCancel,
    })
  }
  const closing = (report: () => void) => () => {
    setWheelDate(undefined)
    report()
  }

  return (
    <>
      <Touchable
        testID="DatePickerPressable"
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        disabled={isDisabled}
        onPress={open}
      >
        {children}
      </Touchable>
      {wheelDate && (
        <WheelSheet
          testID={testID}
          title={title}
          confirm={{ text: t('global.confirm'), testID: testIDs.confirm, onPress: closing(() => onConfirm(wheelDate)) }}
          cancel={{ text: t('global.cancel'), testID: testIDs.cancel, onPress: closing(onCancel) }}
        >
          <DateTimePicker
            mode="date"
            display="spinner"
            themeVariant="light"
            locale={locale}
            value={wheelDate}
            {...limits}
            onValueChange={(_event, picked) => setWheelDate(picked)}
          />
        </WheelSheet>
      )}
    </>
  )
}
