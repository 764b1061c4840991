import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { PictureCard } from '~/packages/ui-kit'
import { Icon, Typography } from '~/packages/ui-kit/atoms'
import { useCardPress, type ContentCard } from '~/src/content-cards'

interface Props {
  card: ContentCard
  /** The card fades in when it comes. */
  animated?: boolean
  /** The place in a list. */
  index?: number
}

/** Something worth knowing, signed by a vet or with a button that leads on. */
export const VetTipCard = ({ card, ...place }: Props) => {
  const { t } = useTranslation()
  const author = card.extras?.['author-text']
  return (
    <PictureCard
      testID="VetTipCard"
      image={card.image}
      title={card.title}
      text={card.cardDescription}
      button={author ? undefined : card.domain || t('features.home.vet_tips.see_more')}
      onPress={useCardPress(card, 'vet_tips_card')}
      {...place}
    >
      <View style={tw`flex-row items-center gap-1`}>
        <Icon icon="AvatarVetIcon" size={16} />
        <Typography type="tertiary" text={author} />
      </View>
    </PictureCard>
  )
}
