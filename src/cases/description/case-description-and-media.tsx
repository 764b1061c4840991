/*
 * Shows, in one scrolling column, what was told before a consultation. It loads nothing itself:
 * one of two components does that, and both take just an id.
 */
import { useRoute } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import type { ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { AppointmentDescriptionAndMedia } from './appointment-description-and-media'
import { TriageTreeAndMedia } from './triage-tree-and-media'

/** What the owner told before a consultation. */
export const CaseDescriptionAndMedia = () => {
  const { id, triage } = useRoute<ScreenRoute<'CaseDescriptionAndMedia'>>().params
  // The flag decides what the id means: a journey's with triage, otherwise an appointment's.
  const Content = triage ? TriageTreeAndMedia : AppointmentDescriptionAndMedia
  return (
    <ScrollView style={tw`bg-light`} contentContainerStyle={tw`grow pb-8`}>
      <View testID="DescriptionAndMedia" style={tw`${COLUMN} grow gap-5 px-5 pt-2`}>
        <Content id={id} />
      </View>
    </ScrollView>
  )
}
