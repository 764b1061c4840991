import { useTranslation } from '~/packages/localisation'
import { colors } from '~/packages/theme'
import { ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'

interface Props {
  label: string
  value?: string | null
  testID: string
  onPress: () => void
}

/** One fact; a press changes it. */
export const EditListItemInfo = ({ label, value, testID, onPress }: Props) => {
  const { t } = useTranslation()
  return (
    <>
      <ListItemAction
        testID={testID}
        primaryLabel={label}
        value={value || t('features.animals.not_provided')}
        valueStyle={value ? 'text-black-1' : 'text-black-2'}
        icon={{ icon: 'EditIcon', size: 24, fill: colors.icon.default }}
        iconOnRight
        infoMode
        onPress={onPress}
      />
      <ListItemDivider />
    </>
  )
}
