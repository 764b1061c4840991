/*
 * Draws one environment value as a list row and opens the override sheet for it, unless its key is
 * among those that stay fixed.
 */
import { useBottomSheet } from '~/packages/navigation'
import { colors } from '~/packages/theme'
import { ListItemAction } from '~/packages/ui-kit/molecules'

/** What belongs to the installed application itself. */
export const NON_EDITABLE_ENV_ITEM_KEYS = [
  'IAM',
  'APP_NAME',
  'APP_ID',
  'APPSTORE_VERSION_NAME',
  'APPSTORE_BUILD_NUMBER',
  'PLAYSTORE_VERSION_NAME',
  'PLAYSTORE_VERSION_CODE',
  'APP_BUNDLE_URL_SCHEMA',
  'APP_SCHEME',
  'BUILD_SCHEME',
  'BUILD_CONFIG',
]

const editIcon = { icon: 'EditIcon', size: 24, fill: colors.icon.default }

interface Props {
  label: string
  value: string
}

/** A value of the build, which a press lets a developer replace. */
export const EditableEnvItem = ({ label, value }: Props) => {
  const { openBottomSheet } = useBottomSheet()
  // A fixed key gets neither icon nor press handler, because spreading false adds no props.
  const isEditable = !NON_EDITABLE_ENV_ITEM_KEYS.includes(label)
  // The label is more than a caption: the sheet stores the override under it.
  const edit = () =>
    openBottomSheet('DevMenuOverrideEnvironmentValue', { label, currentValue: value, snapPoints: ['67%'] })

  return (
    <ListItemAction
      testID={`ENVItem_${label}`}
      infoMode
      primaryLabel={label}
      secondaryLabel={value.trim() ? value : '----- empty value -----'}
      {...(isEditable && { icon: editIcon, iconOnRight: true, onPress: edit })}
    />
  )
}
