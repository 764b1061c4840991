/*
 * Tells the owner that a search found nothing and offers the unknown breed as a link in the same
 * text.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'

/** No breed is called so; the way on is to say that it isn't known. */
export const NoBreedsFound = ({ onUnknownCTAPress }: { onUnknownCTAPress: () => void }) => {
  const { t } = useTranslation({ keyPrefix: 'features.animals.breed_selection' })
  // The link is nested in the outer text so that it flows on in the same paragraph;
  // onUnknownCTAPress hangs on the link, not on the words before it.
  return (
    <View testID="NoBreedsFoundContainer" style={tw`px-2 py-3`}>
      <Typography
        testID="NoBreedsFoundText"
        type="tertiary"
        textAlign="center"
        text={
          <>
            {t('no_breeds_found_text')}
            <Typography
              testID="NoBreedsFoundText"
              type="tertiary"
              text={`${t('unknown_breed')}.`}
              extraStyle="text-accent underline"
              onPress={onUnknownCTAPress}
            />
          </>
        }
      />
    </View>
  )
}
