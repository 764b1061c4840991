import type { ReactNode } from 'react'
import { View } from 'react-native'
import { isRequestFailure } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { FullScreenSpinner } from './full-screen-spinner'

interface Props<Choices extends object> {
  request: { currentData?: Choices; isFetching: boolean; error?: unknown; refetch: () => unknown }
  loaderTestID: string
  /** Reported when the service answers without any. */
  missing: string
  children: (choices: Choices) => ReactNode
}

/** Draws a question once the service has said what there is to choose from. */
export const WhenOffered = <Choices extends object>({
  request: { currentData: choices, isFetching, error, refetch },
  loaderTestID,
  missing,
  children,
}: Props<Choices>) => {
  if (choices && Object.keys(choices).length > 0) return children(choices)
  if (isFetching) return <FullScreenSpinner testID={loaderTestID} />
  if (isRequestFailure(error))
    return (
      <View style={tw`flex-1 bg-main`}>
        <LoadFailed testID={`${loaderTestID}Retry`} failure={error} onRetry={refetch} />
      </View>
    )
  throw new Error(missing)
}
