import { memo, useState, type ReactNode } from 'react'
import { useController, type FieldValues, type UseControllerProps } from 'react-hook-form'
import { Platform, ScrollView, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { FIELD_FRAME, Icon, SizedTextInput, Touchable, Typography } from '../atoms'
import { Dialog } from '../dialog/dialog'
import { FieldHeader } from '../molecules/text-field'

interface Choice {
  searchQuery: string
  setSearchQuery: (text: string) => void
  toggleDialog: () => void
  /** Takes the value over and closes the dialog. */
  handleSelection: (value: string) => void
}

interface Props<Values extends FieldValues> extends Pick<UseControllerProps<Values>, 'control' | 'rules'> {
  inputName: UseControllerProps<Values>['name']
  /** Draws the options. */
  children?: (choice: Choice) => ReactNode
  placeholder?: string
  dialogTitle?: string
  title?: string
  label?: string
  icon?: string
  isDisabled?: boolean
  /** Decides about the border in place of the field's own error. */
  errorOverride?: unknown
  enableSearch?: boolean
  testID?: string
}

const Field = <Values extends FieldValues = FieldValues>({
  control,
  inputName,
  rules,
  children,
  placeholder,
  dialogTitle,
  title,
  label,
  icon,
  isDisabled = false,
  errorOverride,
  enableSearch,
  testID,
}: Props<Values>) => {
  const { t } = useTranslation()
  const {
    field,
    fieldState: { error },
  } = useController({ control, name: inputName, rules })
  const [isOpen, setIsOpen] = useState(false)
  const [searchQuery, setSearchQuery] = useState('')

  const toggleDialog = () => {
    setIsOpen(!isOpen)
    setSearchQuery('')
  }
  const handleSelection = (value: string) => {
    field.onChange(value)
    toggleDialog()
  }

  const value: string = field.value ?? ''
  const hasErrorBorder = !!(errorOverride ?? error)
  return (
    <View pointerEvents={isDisabled ? 'none' : 'auto'} style={tw`${isDisabled ? 'opacity-30' : ''}`}>
      <FieldHeader title={title} label={label} icon={icon} />
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={[title || dialogTitle || placeholder, value].filter(Boolean).join(', ')}
        aria-haspopup="dialog"
        disabled={isDisabled}
        onPress={toggleDialog}
        style={tw`mt-2 ${FIELD_FRAME} px-3 ${hasErrorBorder ? 'border-warning' : ''}`}
      >
        <View style={tw`flex-1 flex-row items-center justify-between`}>
          <Typography
            text={value || placeholder}
            warning={!!error}
            numberOfLines={1}
            extraStyle={`text-base ${value && !error ? 'text-black-1' : ''}`}
            testID={value ? testID : undefined}
          />
          <Icon icon="SelectBoxArrowIcon" size={16} fill={error ? colors.warning : colors.black[3]} />
        </View>
      </Touchable>
      {!!error?.message && (
        <View role="alert">
          <Typography type="tertiary" warning text={error.message} />
        </View>
      )}
      <Dialog
        title={dialogTitle}
        visible={isOpen}
        statusBarTranslucent={enableSearch}
        secondaryAction={{ testID: 'CancelButton', text: t('global.cancel'), onPress: toggleDialog }}
        onEscape={toggleDialog}
      >
        <View style={tw`mt-3 w-full self-center`}>
          {enableSearch && (
            <View style={tw`mt-2 ${FIELD_FRAME} flex-row items-center px-2`}>
              <Icon icon="SearchIcon" size={16} fill={colors.icon.default} />
              <SizedTextInput
                placeholder={placeholder}
                accessibilityLabel={placeholder}
                value={searchQuery}
                onChangeText={setSearchQuery}
                autoCorrect={Platform.OS !== 'ios'}
                style={tw`h-full min-w-0 flex-1 pl-1 text-base font-regular text-black-1`}
              />
              <Icon
                icon="CancelIcon"
                size={16}
                fill={colors.black[3]}
                handlePress={() => setSearchQuery('')}
                accessibilityRole="button"
                accessibilityLabel={t('global.remove')}
              />
            </View>
          )}
          <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={tw`h-70`}>
            {children?.({ searchQuery, setSearchQuery, toggleDialog, handleSelection })}
          </ScrollView>
        </View>
      </Dialog>
    </View>
  )
}

/** A field of a form whose value is chosen in a dialog. */
export const SelectBox = memo(Field) as typeof Field
