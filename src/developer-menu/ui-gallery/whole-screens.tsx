/*
 * Gives two states that normally fill a screen a fixed height of 440, because the scrolling page
 * around them has no height to fill.
 */
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { EmptyState, LoadFailed } from '~/packages/ui-kit/molecules'

export const EmptyStateExamples = () => (
  <View style={tw`h-[440px]`}>
    <EmptyState title="features.cases.empty_state_title" message="features.cases.empty_state_message" />
  </View>
)

export const LoadFailedExamples = () => (
  <View style={tw`h-[440px]`}>
    <LoadFailed onRetry={() => undefined} />
  </View>
)
