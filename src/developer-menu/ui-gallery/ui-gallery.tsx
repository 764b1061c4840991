import { ScrollView, View } from 'react-native'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { sections } from './sections'

/** Every component of the kit in all its states, to look at and to test. */
export const UiGallery = () => (
  <ScrollView testID="UiGallery" style={tw`bg-main`} contentContainerStyle={tw`gap-8 p-5`}>
    {Object.entries(sections).map(([name, Examples]) => (
      <View key={name} testID={`Gallery-${name}`} style={tw`gap-2`}>
        <Typography type="h2" text={name} />
        <Examples />
      </View>
    ))}
  </ScrollView>
)
