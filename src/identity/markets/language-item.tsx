import type { LanguageCode } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { colors } from '~/packages/theme'
import { Icon } from '~/packages/ui-kit/atoms'
import { ListItemAction } from '~/packages/ui-kit/molecules'

interface Props {
  language: LanguageCode
  isSelected: boolean
  onPress: () => void
}

/** One of the languages to choose from. The selected one has a tick. */
export const LanguageItem = ({ language, isSelected, onPress }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.language' })
  return (
    <ListItemAction
      testID={`PreferredLanguageItem_${language}`}
      primaryLabel={t(language)}
      value={isSelected ? <Icon icon="CheckMarkIcon" size={24} fill={colors.icon.default} /> : undefined}
      infoMode
      onPress={onPress}
    />
  )
}
